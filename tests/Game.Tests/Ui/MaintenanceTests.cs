using Game.Services;
using Game.Shell;
using QvApiModels.Auth;
using QvEngine.Drawing;

namespace Game.Tests.Ui;

public sealed class MaintenanceTests : InterfaceTest
{
    private const int Second = 60;

    [Fact]
    public void Calls_follow_the_servers_clock_and_a_newer_announcement()
    {
        Announce(45);
        Game.MaintenanceManager.OnSceneChange(Stage, SceneId.Lobby);
        Step(3 * Second);
        Assert.Equal("45", Called());

        // The computer slept.
        Pass(36);
        Assert.Equal("9", Called());

        Announce(30);
        Pass(0);
        Assert.Null(Called());
        Pass(20.2);
        Assert.Equal("10", Called());
        Pass(8);
        Assert.Equal("2", Called());
        Pass(1);
        Assert.Null(Called());
    }

    public override void Dispose()
    {
        Util.SetTimeGap(DateTime.UtcNow);
        Game.MaintenanceManager.Clear();
        base.Dispose();
    }

    private static void Announce(double minutes) =>
        Game.MaintenanceManager.SetTime(new Maintenance { StartDt = Util.GetCurrentTimeStampMilliseconds() + (long)(minutes * 60_000) });

    /// <summary>Moves the server's clock, lets the last call fade and the next be heard.</summary>
    private static void Pass(double minutes)
    {
        Step(4 * Second);
        Util.SetTimeGap(Util.GetCurrentDateTime().AddMinutes(minutes));
        Step(2 * Second);
    }

    /// <summary>The minutes that the band tells just now.</summary>
    private static string? Called()
    {
        if (Game.MaintenanceManager.IsHide) return null;
        var texts = new List<Text>();
        Stage.GetSceneView()!.GetMaintenanceView()!.GameObject.GetAllInChildren(texts);
        return string.Concat(texts.Single(static text => text.GameObject.ActiveInHierarchy).Value.Where(char.IsAsciiDigit));
    }
}
