using System.Diagnostics;
using System.IO.Compression;
using System.Text;
using System.Xml.Linq;
using Game.Services.Assets;
using Game.Services.Network;
using Game.Shell;
using Game.Shell.Patching;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Audio;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Storage;
using Showings;
using Showings.Interface;
using SkiaSharp;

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
        string good = Encoding.UTF8.GetString(_host.Files["/appconfig/appconfig.json"]);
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

    [Fact]
    public void Art_figures_sounds_and_layouts_of_a_bundle_take_the_place_of_the_packages_and_go_with_it()
    {
        const string Pip = "Unit/attacker/u001_pip/sd/normal/u001_pip_sd_normal_SkeletonData", NewHero = "Unit/attacker/u999_fern/sd/normal/u999_fern_sd_normal_SkeletonData";
        const string Popup = "UI/Popup/common/popup_common_guide", Voice = "Sounds/Voice/VO_Fern";
        byte[] picture = Red();
        byte[] list = _host.Files["/bundles/Android/AssetBundleList.xml"];
        Publish("ui_popup", ($"Layouts/{Popup}.xml", "<Group><Image name=\"delivered\" /></Group>"u8.ToArray()), ("../../stray.png", picture));
        Publish(
            "unit_attacker_sd",
            ($"skeleton/{NewHero}.txt.gz", File.ReadAllBytes($"{ContentPackage.Folder}/skeleton/{Pip}.txt.gz")),
            ($"skeleton/{NewHero}.pic", File.ReadAllBytes($"{ContentPackage.Folder}/skeleton/{Pip}.pic")),
            ("Sounds/Voice/VO_Fern.ogg", File.ReadAllBytes($"{ContentPackage.Folder}/sound/music/lantern.ogg")));
        Publish("atlases", ("UnitIcon/u999_small.png", picture), ("picture/card_blue.png", picture), ("Background/Heroes/bg_heroes_red.png", picture), ("BuiltIn/never.png", picture));
        Assert.NotNull(Sprites.FindIfAny("card_blue"));

        Patch();
        Assert.Equal(4, Sprites.Find("u999_small")!.Texture.Width);
        Assert.Equal(4, Sprites.Find("card_blue")!.Texture.Width);
        Assert.Equal(4, SpriteService.Instance.GetHeroesBg(QvMetaTable.Defines.ColorType.Red)!.Texture.Width);
        Assert.Null(Sprites.FindIfAny("never"));
        Assert.NotNull(SkeletonData.Load(NewHero)!.Page);
        Assert.NotNull(AudioClip.Find(Voice));
        Assert.NotNull(AudioClip.Find("BuiltIn/Sounds/UI/UI_Btn_ClickHero"));

        // A bundle with a file that leads out of its folder brings nothing at all.
        Assert.Contains(Errors, static error => error.Contains("stray", StringComparison.Ordinal));
        Publish("ui_popup", ($"Layouts/{Popup}.xml", "<Group><Image name=\"delivered\" /></Group>"u8.ToArray()));
        Patch();
        Assert.NotNull(LayoutLibrary.Load(Popup).Template.Find("delivered"));

        _host.Files["/bundles/Android/AssetBundleList.xml"] = list;
        Patch();
        Assert.Null(LayoutLibrary.Load(Popup).Template.Find("delivered"));
        Assert.Null(Sprites.FindIfAny("u999_small"));
        Assert.Empty(Directory.GetDirectories(PlayerFiles.PathOf("Patch/Unpacked")));
    }

    [Fact]
    public void What_came_in_place_of_a_picture_is_not_kept()
    {
        string picture = _host.Address + "/event/en/kites.png";
        _host.Put("/event/en/kites.png", "<html>Sign in to the hotel's network");
        Assert.Null(Finish(Game.UITextureDownload.LoadSprite(picture, showsError: false, null)));

        _host.Files["/event/en/kites.png"] = Red();
        Assert.NotNull(Finish(Game.UITextureDownload.LoadSprite(picture, showsError: false, null)));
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

    private static byte[] Red()
    {
        using var bitmap = new SKBitmap(4, 4);
        bitmap.Erase(SKColors.Red);
        return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    private void Publish(string name, params (string Path, byte[] Content)[] files)
    {
        using var packed = new MemoryStream();
        using (var archive = new ZipArchive(packed, ZipArchiveMode.Create))
            foreach (var (path, content) in files)
                using (var file = archive.CreateEntry(path).Open()) file.Write(content);
        byte[] bundle = _host.Files["/bundles/Android/" + name] = packed.ToArray();
        var list = XElement.Parse(Encoding.UTF8.GetString(_host.Files["/bundles/Android/AssetBundleList.xml"]));
        list.Elements().Where(entry => entry.Attribute("BundleName")!.Value == name).Remove();
        list.Add(new XElement(
            "AssetBundle", new XAttribute("BundleName", name), new XAttribute("CRC", Crc32.Compute(bundle)), new XAttribute("URL", "Android"), new XAttribute("BundleSize", bundle.Length)));
        _host.Put("/bundles/Android/AssetBundleList.xml", list.ToString());
    }

    private void Patch()
    {
        ServerLink.IsInside = true;
        Assert.True(Finish(Game.ProcessLoadCDN()));
        Finish(Game.GameObject.Add<PatchProcess>().StartPatch(this));
        ServerLink.IsInside = false;
    }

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
