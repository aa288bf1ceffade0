/*
 * Exercises the base library's static services one by one: log, module start-up, time-outs, lock,
 * callbacks, settings and preference cache. Each test puts a service into a known state, makes a
 * few calls in a fixed order and compares one collected value, such as a string or a counter, with
 * the outcome. The nested classes are what the library works on: the start-up finds the two
 * modules by searching this assembly, and the cache is given the store in memory. State set here
 * outlives the test that set it, so a new test must not count on untouched statics.
 */
using QvApiModels.Json;
using QvSdk.Tamo;
using QvSdk.Tamo.Device;
using QvSdk.Tamo.Extensions;
using QvSdk.Tamo.Hosting;

namespace QvSdk.Tests;

/// <summary>The base library's services. They are static, so their tests share one class and do not run side by side.</summary>
public sealed class BaseLibraryTest
{
    [Theory]
    [InlineData(TamoLogger.Level.Never, "")]
    [InlineData(TamoLogger.Level.Warn, "[Tamo] w[Tamo] e")]
    [InlineData(TamoLogger.Level.Info, "[Tamo] i[Tamo] w[Tamo] e")]
    public void The_log_lets_through_what_its_level_allows(TamoLogger.Level level, string expected)
    {
        // Messages are joined without a separator, so the expected text fixes their order and
        // number as well as the prefix. At Warn, the calls d, i, w and e leave only w and e.
        string written = "";
        TamoLogger.LogLevel = level;
        TamoLogger.Write = (_, message) => written += message;
        TamoLogger.Debug("d");
        TamoLogger.Info("i");
        TamoLogger.Warn("w");
        TamoLogger.Error(new TamoException("e"));
        Assert.Equal(expected, written);
    }

    [Fact]
    public async Task A_module_that_fails_does_not_hold_up_the_next()
    {
        // The search of this assembly finds the private modules below. FaultyModule throws, yet
        // SoundModule must still have stored the environment under its own name.
        await TamoBase.InitTamoModulesAsync("live", typeof(BaseLibraryTest).Assembly);
        Assert.Equal("live", TamoSettings.Get(nameof(SoundModule)));
    }

    [Fact]
    public async Task A_time_out_passes_on_what_came_in_time()
    {
        Assert.Equal(3, await Task.FromResult(3).WithTimeout(Patience.Long));
        // The task's own exception has to come out, neither wrapped nor turned into a time-out.
        await Assert.ThrowsAsync<TamoCancelException>(() => Task.FromException(new TamoCancelException()).WithTimeout(Patience.Long));
        await Assert.ThrowsAsync<TamoTimeoutException>(() => new TaskCompletionSource().Task.WithTimeout(TimeSpan.Zero));
        // The task wraps the given AggregateException in another one, so the helper has to dig
        // through two layers to reach the cancellation.
        Assert.IsType<TamoCancelException>(Task.FromException(new AggregateException(new TamoCancelException())).InnerException());
    }

    [Fact]
    public async Task A_handle_that_is_disposed_twice_frees_the_lock_once()
    {
        var gate = new TamoAsyncLock();
        IDisposable first = await gate.LockAsync();
        first.Dispose();
        IDisposable second = await gate.LockAsync();
        // The lock now belongs to the second holder. If this repeated Dispose released it again,
        // the third request would be granted at once and the next assertion would fail.
        first.Dispose();
        Task third = gate.LockAsync();
        Assert.False(third.IsCompleted);
        second.Dispose();
        await third.WaitAsync(Patience.Long);
    }

    [Fact]
    public void Callbacks_run_now_or_later_and_their_ids_go_round()
    {
        string ran = "";
        // Starting just below the largest uint makes the ids wrap within two registrations. The
        // second id must be 1, so 0 is passed over.
        TamoCallbackManager.NextCallbackId = uint.MaxValue - 1;
        uint once = TamoCallbackManager.AddCallback(singleUse: true, text => ran += text);
        uint always = TamoCallbackManager.AddCallback(singleUse: false, text => ran += text);
        // Scheduling already uses up a single-use callback: "a" waits, and the direct call with
        // "b" does nothing. The lasting callback queues "c" but runs "d" at once, and the pending
        // ones then follow in order, which gives "dac". Remove throws for the id that is used up.
        TamoCallbackManager.Schedule(once, "a");
        TamoCallbackManager.ExecuteCallback(once, "b");
        TamoCallbackManager.Schedule(always, "c");
        TamoCallbackManager.ExecuteCallback(always, "d");
        TamoCallbackManager.ExecutePendingCallbacks();
        Assert.Equal((1u, "dac"), (always, ran));
        Assert.Throws<TamoException>(() => TamoCallbackManager.Remove(once));
    }

    [Fact]
    public void Settings_tell_only_of_real_changes_and_are_stored_as_two_lists()
    {
        int changes = 0;
        TamoSettings.RegisterChangeEventCallback(() => changes++);
        Assert.False(TamoDeviceSetup.UseIosUserTrackingUsageDescription);
        TamoDeviceSetup.UseIosUserTrackingUsageDescription = true;
        // Only the step from false to true counts. Setting true again, or null where no
        // description was set, must leave the counter at 1.
        TamoDeviceSetup.UseIosUserTrackingUsageDescription = true;
        TamoDeviceSetup.IosUserTrackingUsageDescription = null;
        Assert.Equal((1, true), (changes, TamoDeviceSetup.UseIosUserTrackingUsageDescription));

        // Keys and values pair up by index. The repeated key "a" keeps its first place but takes
        // its last value, 3.
        TamoSettings stored = """{"data":{"keyData":["a","b","a"],"valueData":["1","2","3"]}}""".FromJson<TamoSettings>()!;
        Assert.Equal("""{"data":{"keyData":["a","b"],"valueData":["3","2"]}}""", WireJson.ToText(stored));
    }

    [Fact]
    public void The_preference_cache_keeps_no_defaults_and_saves_each_change()
    {
        var store = new MemoryStore();
        TamoDataCacheManager.Use(store);
        // Had the first call stored its default, the second would return 4 instead of 5.
        Assert.Equal((4, 5), (TamoDataCacheManager.GetInt("volume", 4), TamoDataCacheManager.GetInt("volume", 5)));
        TamoDataCacheManager.PutInt("volume", 7);
        // Written behind the cache's back: reading 7 afterwards shows that the answer comes from
        // the cache and not from the store.
        store.SetInt("volume", 1);
        Assert.Equal(7, TamoDataCacheManager.GetInt("volume"));
        TamoDataCacheManager.Delete("volume");
        // The two saves are those of PutInt and Delete, as the direct SetInt on the store does not
        // count.
        Assert.Equal((false, 2), (TamoDataCacheManager.HasKey("volume"), store.Saves));
    }

    private sealed class FaultyModule : ITamoInit
    {
        /// <summary>
        /// Thrown by the call itself, before there is a task to carry the fault.
        /// </summary>
        public Task InitAsync(string environment) => throw new TamoException("A module's fault");
    }

    private sealed class SoundModule : ITamoInit
    {
        public Task InitAsync(string environment)
        {
            TamoSettings.Set(nameof(SoundModule), environment);
            return Task.CompletedTask;
        }
    }

    private sealed class MemoryStore : ITamoPreferenceStore
    {
        private readonly Dictionary<string, object> _values = [];

        public int Saves { get; private set; }

        public bool HasKey(string key) => _values.ContainsKey(key);

        public int GetInt(string key, int defaultValue) => (int)_values.GetValueOrDefault(key, defaultValue);

        public string GetString(string key, string defaultValue) => (string)_values.GetValueOrDefault(key, defaultValue);

        public void SetInt(string key, int value) => _values[key] = value;

        public void SetString(string key, string value) => _values[key] = value;

        public void DeleteKey(string key) => _values.Remove(key);

        public void DeleteAll() => _values.Clear();

        public void Save() => Saves++;
    }
}
