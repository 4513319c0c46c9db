/*
 * Tests the checks of libraries on folders that hold just the files a case needs, because most of
 * these checks take a folder and read it from disk. One helper writes the files, runs the check
 * and cleans up. The check of services takes its manifests as text and does without the helper.
 */
import assert from 'node:assert/strict';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { test } from 'node:test';

import { gradleFaults, lostClasses, missingRules } from './androidLibraries.ts';
import { lostHeaders } from './iosLibraries.ts';
import { serviceFaults } from './services.ts';

/** What an examination says about a library that consists of these files. */
function faultsOf(examine: (folder: string) => string[], files: Record<string, string>): string[] {
  const folder = mkdtempSync(join(tmpdir(), 'quorel-library-'));
  try {
    for (const [path, text] of Object.entries(files)) {
      // Files may share a folder: with this option, making one that already exists is no error.
      mkdirSync(dirname(join(folder, path)), { recursive: true });
      writeFileSync(join(folder, path), text);
    }
    // The examination must be synchronous. A promise would be returned while the block below
    // already removes the folder that it still reads.
    return examine(folder);
  } finally {
    rmSync(folder, { recursive: true });
  }
}

/**
 * A row without a pattern expects no fault. The last two rows show that a commented call doesn't
 * count while the code after the comment still does.
 */
const scripts: [name: string, script: string, manifest: string, fault?: RegExp][] = [
  ['a namespace in the script', 'android { namespace "a.b" }', '<manifest/>'],
  ['only a package in the manifest', 'android { }', '<manifest\n package="a.b">'],
  ['neither', 'android { // namespace "a.b"\n }', '<manifest/>', /namespace/],
  ['the closed repository', 'repositories { jcenter() }\nandroid { namespace "a" }', '', /jcenter/],
  ['the closed repository in a comment', '/* jcenter() */ android { namespace "a" }', ''],
];

for (const [name, script, manifest, fault] of scripts) {
  test(`an Android library with ${name} ${fault ? 'is named' : 'can be built'}`, () => {
    const found = faultsOf(gradleFaults, {
      'build.gradle': script,
      'src/main/AndroidManifest.xml': manifest,
    });
    // The count matters too: the script with jcenter() has a namespace and may not be blamed for a
    // second fault.
    assert.equal(found.length, fault ? 1 : 0);
    if (fault) assert.match(found[0] ?? '', fault);
  });
}

test('rules for a release are missed where a library names a file that it does not bring', () => {
  // The file there.pro exists, and the default file's name disappears with the call around it
  // before quoted names are collected, which leaves lost.pro. The script is stored under its
  // Kotlin name, so this also covers the second name that is tried.
  const script = `
    consumerProguardFiles("there.pro")
    proguardFiles getDefaultProguardFile('proguard-android-optimize.txt'), 'lost.pro'`;
  assert.deepEqual(faultsOf(missingRules, { 'build.gradle.kts': script, 'there.pro': '' }), [
    "names lost.pro, which it doesn't bring",
  ]);
});

test("an iPhone library is told which of React Native's headers it won't find, but for those under a condition", () => {
  // The condition hides ForOthers.h and the first quoted There.h; the same line after #endif
  // counts again. UIKit isn't React's, OfAnotherLibrary.h is unknown to React Native, and
  // RCTFabricComponentsPlugins.h is the one allowed by its bare name.
  const source = `
#import <React/There.h>
#import <UIKit/Other.h>
#if TARGET_OS_OSX
#import <React/ForOthers.h>
#import "There.h"
#endif
#import "React/Lost.h"
#import "Own.h"
#import "OfAnotherLibrary.h"
#import "RCTFabricComponentsPlugins.h"
#import "There.h"`;
  // Own.h is among React Native's headers on purpose: the library has a file of that name as well,
  // and then the bare import is taken to mean the library's.
  const headers = new Set(['There.h', 'Own.h', 'RCTFabricComponentsPlugins.h']);
  // The last two files would each give a fault if their folders, macos and android, weren't left
  // out of the search.
  const found = faultsOf((folder) => lostHeaders(folder, headers), {
    'ios/View.mm': source,
    'ios/parts/Own.h': '',
    'macos/View.mm': '#import <React/Mac.h>',
    'android/src/main/cpp/View.cpp': '#include "There.h"',
  });
  assert.deepEqual(found, [
    "ios/View.mm imports React/Lost.h, which React Native doesn't have",
    'ios/View.mm imports "There.h", which React Native has only in angle brackets',
  ]);
});

test("an Android library is told which of React Native's classes are gone", () => {
  // The import with a star names no class and isn't matched, ReactContext is in the set below, and
  // interfaces under viewmanagers are let through. The two lost ones remain, one of them directly
  // in the root package.
  const source = `
import com.facebook.react.bridge.ReactContext
import com.facebook.react.bridge.*
import com.facebook.react.viewmanagers.MapViewManagerInterface
import com.facebook.react.LostPackage
import com.facebook.react.views.LostView`;
  const found = faultsOf(
    (folder) => lostClasses(folder, new Set(['com.facebook.react.bridge.ReactContext'])),
    {
      'src/main/java/Map.kt': source,
      'src/oldarch/java/Map.kt': 'import com.facebook.react.bridge.Old',
    },
  );
  assert.deepEqual(found, [
    "imports com.facebook.react.LostPackage in src/main/java/Map.kt, which React Native doesn't have",
    "imports com.facebook.react.views.LostView in src/main/java/Map.kt, which React Native doesn't have",
  ]);
});

test('a service is named that no library brings, or that may not use what it says', () => {
  // Talk is found although the library writes .Talk, because only the last part of a name is
  // compared. Its use mediaPlayback needs FOREGROUND_SERVICE_MEDIA_PLAYBACK, which isn't asked
  // for. Renamed has its permission but no library.
  const manifest = `
    <uses-permission android:name="android.permission.FOREGROUND_SERVICE_MICROPHONE"/>
    <service android:name="a.b.Talk" android:foregroundServiceType="microphone|mediaPlayback"/>
    <service android:name="a.b.Renamed" android:foregroundServiceType="microphone"/>`;
  assert.deepEqual(serviceFaults(manifest, ['<service android:name=".Talk"/>']), [
    'lets Talk begin without FOREGROUND_SERVICE_MEDIA_PLAYBACK',
    'names the service Renamed, which no library brings',
  ]);
});
