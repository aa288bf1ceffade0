using System.Diagnostics;
using Game.Services.Assets;
using Game.Services.Network;
using Game.Shell;
using Game.Shell.Patching;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Storage;
using Showings;
using Showings.Interface;

namespace Game.Tests.Delivery;

/// <summary>What the player sees of it when the game starts.</summary>
public sealed class StartTests : FramedTest, IPatchView
{
    private readonly FaultyHost _host = new();
    private readonly List<string> _gauge = [];

    public StartTests()
    {
        PlayerFiles.Use(null);
        foreach (string file in Directory.GetFiles(Path.Combine(ContentPackage.Folder, "Host/bundles/Android")))
            _host.Files["/bundles/Android/" + Path.GetFileName(file)] = File.ReadAllBytes(file);
        _host.Put("/appconfig/appconfig.json", File.ReadAllText(Path.Combine(ContentPackage.Folder, "Host/appconfig/appconfig.json")).Replace("{host}", _host.Address["http://".Length..], StringComparison.Ordinal));
        ServerLink.Host = Task.FromResult(_host.Address);
        Finish(InterfaceStage.Open().Ready);
    }

    private static GameService Game => GameService.Instance;

    private static Popup? TopMessage => Game.GamePopupManager.GetTopPopup() is { } system ? system : Game.PopupManager.GetTopPopup();

    [Fact]
    public void A_host_that_answers_with_nonsense_ends_the_start_with_a_message_and_a_good_answer_lets_it_go_on()
    {
        string good = System.Text.Encoding.UTF8.GetString(_host.Files["/appconfig/appconfig.json"]);
        _host.Put("/appconfig/appconfig.json", "<html>Sign in to the hotel's network");
        Assert.False(Finish(Game.ProcessLoadCDN()));
        Assert.NotNull(TopMessage);
        Game.GamePopupManager.CloseAll();

        // Without a list of notices the game counts as open.
        _host.Put("/appconfig/appconfig.json", good);
        Assert.True(Finish(Game.ProcessLoadCDN()));
        Assert.False(Game.CDNConfig.IsCloseServer(out _));
        Assert.Null(TopMessage);
        Assert.False(Game.CheckUpdateVersion(true, null));
    }

    [Fact]
    public void The_player_agrees_to_the_download_tries_again_after_a_failure_and_plays_with_what_arrived()
    {
        Assert.True(Finish(Game.ProcessLoadCDN()));
        byte[] maps = _host.Files["/bundles/Android/mapdata"];
        _host.Files["/bundles/Android/mapdata"] = new byte[maps.Length];

        var patch = Game.GameObject.Add<PatchProcess>().StartPatch(this);
        Tap("Yes");
        StepUntil(static () => Game.GamePopupManager.GetTopPopup() != null);
        _host.Files["/bundles/Android/mapdata"] = maps;
        Tap("Try Again");
        Finish(patch);

        Assert.Equal("on", _gauge[0]);
        Assert.Equal("off", _gauge[^1]);
        Assert.NotNull(ResourceManager.Bundles!.LoadObject("mapdata", "wide"));
        Assert.NotNull(ResourceManager.LoadResource<QvCore.Puzzle.Maps.PuzzleMapData>("MapData/wide", ResourceManager.Bundle.mapdata));

        _host.Asked.Clear();
        Finish(Game.GameObject.Add<PatchProcess>().StartPatch(this));
        Assert.Equal(["/bundles/Android/AssetBundleList.xml"], _host.Asked);
    }

    public override void Dispose()
    {
        base.Dispose();
        ResourceManager.Bundles?.Dispose();
        ResourceManager.Bundles = null;
        ServerLink.Host = null;
        _host.Dispose();
        PlayerFiles.Use(null);
    }

    void IPatchView.SetActivePatch(bool isActive) => _gauge.Add(isActive ? "on" : "off");

    void IPatchView.SetPatchProgress(float progress) { }

    void IPatchView.SetPatchStep(string text) => _gauge.Add(text);

    private static void Finish(Task task)
    {
        StepUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    private static T Finish<T>(Task<T> task)
    {
        Finish((Task)task);
        return task.GetAwaiter().GetResult();
    }

    /// <summary>Waits for a message, and touches one of its keys.</summary>
    private static void Tap(string text)
    {
        StepUntil(static () => TopMessage != null);
        var rehearsal = Rehearsal.Begin([Cue.Parse($"0.5 tap {text}")!]);
        StepUntil(() => rehearsal == null);
    }

    private static void StepUntil(Func<bool> isDone)
    {
        var patience = Stopwatch.StartNew();
        while (!isDone())
        {
            FrameLoop.Step();
            Assert.True(patience.Elapsed < Patience.Long, "It hangs.");
        }
    }
}
