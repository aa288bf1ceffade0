using Game.Data;
using Game.Services;
using Game.Shell;
using QvApiModels.Member;
using QvEngine.Storage;

namespace Tests.Shared;

/// <summary>A player who has signed in, with the game's tables. Answers of the server are made up by the test.</summary>
public abstract class DataTest : PackageTest, IAsyncLifetime
{
    protected const long PlayerId = 7;

    protected const long Minute = 60_000;
    protected const long Hour = 60 * Minute;
    protected const long Day = 24 * Hour;

    protected static DataManager Managers => GameService.Instance.DataManager;

    protected static global::Game.MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    protected static long Now => Util.GetCurrentTimeStampMilliseconds();

    public async Task InitializeAsync()
    {
        PlayerFiles.Use(null);
        await Tables.LoadAsyncForOnlyInGame();
        Begin();
    }

    public Task DisposeAsync()
    {
        PlayerFiles.Use(null);
        return Task.CompletedTask;
    }

    /// <summary>As a restart of the game does: all that the client knew is gone but for what the device keeps.</summary>
    protected static void Restart()
    {
        Managers.ClearData();
        Begin();
    }

    private static void Begin()
    {
        Managers.OnInitilize();
        Managers.User.User = new User { UserId = PlayerId, CurrentTime = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds() };
    }
}
