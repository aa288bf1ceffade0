using Game.Services.Films;
using Game.Services.Network;
using Game.Shell;
using Game.Tests.Delivery;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Storage;
using QvEngine.Video;
using QvMetaTable.Defines;

namespace Game.Tests.Ui;

/// <summary>Films over a scene. Whoever waits for the end of one hears of it once, whatever happens.</summary>
public sealed class FilmTests : FramedTest
{
    private int _ends;

    [Fact]
    public void A_film_can_be_skipped_when_its_key_is_there()
    {
        OpenStage();
        GameService.Instance.VideoManager.PlayIntroVideo(VideoManager.PlayStep.Story, () => _ends++, skipAfter: 1);
        Step(30);
        Press(Key.Back);
        Assert.Equal(0, _ends);
        Step(60);
        Assert.NotNull(ScreenSearch.Find("Skip", out _));
        Press(Key.Back);
        Press(Key.Back);
        Assert.Equal(1, _ends);
        Assert.Empty(Errors);
    }

    [Fact]
    public void The_very_first_film_has_a_key_that_speaks_the_players_language()
    {
        PlayerFiles.Use(null);
        GameStart.Open();

        // The texts are read beside the frames, which hurry here.
        Assert.True(SpinWait.SpinUntil(static () =>
        {
            Step(1);
            return ScreenSearch.Find("Skip", out _) != null;
        }, Patience.Long));
    }

    [Fact]
    public void A_film_that_is_not_there_holds_nobody_up()
    {
        OpenStage();
        GameService.Instance.VideoManager.PlayVideo(VideoManager.PlayStep.Intro, "Video/lost.webm", 10, true, () => _ends++);
        for (int i = 0; i < 300 && _ends == 0; i++) Step(1);
        Assert.Equal(1, _ends);
        Assert.False(TouchBlock.Reasons.Any());
    }

    [Fact]
    public void Another_film_ends_the_one_before()
    {
        OpenStage();
        var films = GameService.Instance.VideoManager;
        films.PlayIntroVideo(VideoManager.PlayStep.Story, () => _ends++);
        films.PlayIntroVideo(VideoManager.PlayStep.Story, () => _ends += 10);
        Assert.Equal(1, _ends);
        films.StopVideo();
        Step(5);
        Assert.Equal(1, _ends);
    }

    /// <summary>Another film needs no new program, and a host without one takes none away. Only the game's own is wordless and gets the game's name laid over it.</summary>
    [Theory]
    [InlineData(true, "DownloadMovie/video/ja/prologue.webm", null)]
    [InlineData(false, "Video/prologue.webm", "logo_jpn")]
    public void The_prologue_comes_from_the_host_if_there_is_one(bool isThere, string played, string? name)
    {
        PlayerFiles.Use(null);
        using var host = new FaultyHost();
        host.Put("/Video/video_md5list.txt", isThere ? """{"Keys":["Video/ja/prologue.webm"],"Values":["2"]}""" : """{"Keys":[],"Values":[]}""");
        host.Files["/Video/ja/prologue.webm"] = File.ReadAllBytes($"{ContentPackage.Folder}/Video/prologue.webm");
        ServerLink.Host = Task.FromResult(host.Address);
        OpenStage(LocalizeType.JPN);
        GameService.Instance.VideoManager.PlayIntroVideo(VideoManager.PlayStep.Story, () => _ends++, skipAfter: 0);
        VideoPlayer? player = null;
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                Step(1);
                player = Scenes.Find<VideoPlayer>();
                return player != null && player.IsPrepared;
            },
            Patience.Long));
        ServerLink.Host = null;
        Assert.EndsWith(played, player!.Url, StringComparison.Ordinal);
        var logo = Scenes.Find<VideoView>()!.GameObject.GetInChildren<ClipPlayer>()!.GameObject;
        Assert.Equal(name, logo.ActiveSelf ? logo.GetInChildren<Image>()!.Sprite!.Name : null);
        Assert.Equal(0, _ends);
        GameService.Instance.VideoManager.StopVideo();
        Assert.Null(player.Get<RawImage>()!.Texture);
    }

    private static void Press(Key key)
    {
        InputFeed.KeyDown(key);
        Step(1);
        InputFeed.KeyUp(key);
        Step(1);
    }
}
