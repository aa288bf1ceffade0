using System.Diagnostics;
using Game.Services.Delivery;
using Game.Services.Network;
using Game.Shell;
using LocalServer;
using QvEngine;
using QvEngine.Storage;
using QvSdk;
using Showings.Interface;

namespace Journey.Tests.Start;

/// <summary>The game fetches from the server that it brings along whatever it would fetch from one far away.</summary>
public sealed class DeliveryTest : IDisposable
{
    private readonly SynchronizationContext? _usual = SynchronizationContext.Current;

    private static GameService Game => GameService.Instance;

    [Fact]
    public void Configuration_tables_bundles_and_pictures_come_from_the_host()
    {
        FrameLoop.Reset();
        PlayerFiles.Use(null);
        ContentPackage.Open();
        MainThread.Install();
        var options = new ServerOptions { DatabaseFile = PlayerFiles.PathOf("players.db"), PackageFolder = ContentPackage.Folder };
        var server = Finish(Task.Run(() => GameServer.StartAsync(options)));
        DoorKey.Keep(server.Address, server.Key!);
        ServerLink.Host = Task.FromResult(server.Address);
        Finish(InterfaceStage.Open().Ready);

        Assert.True(Finish(Game.ProcessLoadCDN()));
        Assert.Equal(server.Address, Game.CDNConfig.GetServerInfo()!.Domain);
        Assert.False(Game.CDNConfig.IsCloseServer(out _));
        Assert.False(Game.CheckUpdateVersion(true, null));
        Assert.False(Game.BuildConfig.IsLocalMetaTable);
        var loaded = Game.MetaTableManager.MetaTableService;
        Assert.True(Finish(Game.ProcessLoadMetaTable()));
        Assert.NotSame(loaded, Game.MetaTableManager.MetaTableService);

        using var bundles = new BundleManager(Game.CDNConfig.GetAssetBundleInfo()!.URL, null);
        Assert.True(Finish(bundles.DownloadAssetBundleListXML()));
        Assert.True(bundles.NeedDownloadCount > 0);
        Assert.Empty(Finish(bundles.DownloadAssetBundles()));
        Assert.Equal(0, bundles.NeedDownloadCount);

        Finish(Game.UITextureDownload.OnInitializeAsync());
        string picture = Game.CDNConfig.GetEventUrl() + "ko/event_side_kites.png";
        Assert.NotNull(Finish(Game.UITextureDownload.LoadSprite(picture, null)));

        // Without the host the picture is still there.
        Finish(Task.Run(async () => await server.DisposeAsync()));
        Assert.NotNull(Finish(Game.UITextureDownload.LoadSprite(picture, null)));
        Assert.False(Finish(Game.CheckUpdate()));
    }

    public void Dispose()
    {
        FrameLoop.Reset();
        ServerLink.Host = null;
        PlayerFiles.Use(null);
        SynchronizationContext.SetSynchronizationContext(_usual);
    }

    private static void Finish(Task task)
    {
        var patience = Stopwatch.StartNew();
        while (!task.IsCompleted)
        {
            FrameLoop.Step();
            Assert.True(patience.Elapsed < Patience.Long, "It hangs.");
        }

        task.GetAwaiter().GetResult();
    }

    private static T Finish<T>(Task<T> task)
    {
        Finish((Task)task);
        return task.GetAwaiter().GetResult();
    }
}
