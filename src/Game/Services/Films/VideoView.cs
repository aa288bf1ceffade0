using Game.Platform;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Video;
using QvEngine.Widgets;

namespace Game.Services.Films;

/// <summary>The screen for films. While it is there all other sound is silent, and the back key skips the film like its own key does.</summary>
public sealed class VideoView : BackViewBase
{
    [Bind] private VideoPlayer _videoPlayer;
    [Bind] private RawImage _rawImageScreen;
    [Bind] private Button _btnSkip;
    [Bind] private ClipPlayer _logo;
    [Bind] private Image _imgLogo;

    private VideoManager.PlayStep _playStep;
    private float? _skipAfter;
    private Action? _doneAction;
    private bool _isWaiting;

    /// <summary>What was asked for last. Whatever else arrives comes too late.</summary>
    private Task<string>? _film;

    public void PlayMovie(VideoManager.PlayStep playStep, Task<string> film, float? skipAfter, bool showLoadingNotify, Action? done)
    {
        // A film that another one takes the place of is over for those who wait for it.
        if (GameObject.ActiveSelf) Finish();
        (_playStep, _skipAfter, _doneAction) = (playStep, skipAfter, done);
        GameObject.SetActive(true);
        Report(1, PlatformService.TS_EventProcessType.begin);
        _isWaiting = showLoadingNotify;
        if (_isWaiting) GameService.Instance.LoadingNotifyManager.Show(0);
        _ = Play(film);
    }

    public void StopVideo()
    {
        _doneAction = null;
        GameObject.SetActive(false);
    }

    public override bool OnClick_Escape()
    {
        if (_btnSkip.GameObject.ActiveSelf) _btnSkip.Click();
        return true;
    }

    protected override void OnCreated()
    {
        _videoPlayer.Prepared += OnPrepared;
        _videoPlayer.Ended += OnEnded;
        _videoPlayer.Failed += OnFailed;
        _btnSkip.Clicked += OnClickSkip;
    }

    protected override void OnShown()
    {
        SoundManager.PauseSounds();
        EscapeManager.AddBackView(this);
        _btnSkip.GameObject.SetActive(false);
        _logo.GameObject.SetActive(false);

        // The first scene is built before there are texts.
        _btnSkip.Text = LocalText.GetSystemString("Sys_Msg_Common_Skip");
    }

    protected override void OnFrame()
    {
        // The film leaves pictures out where the machine is slow, and the name comes out of its light.
        if (_logo.Current is { } clip) clip.Time = _videoPlayer.Position;
    }

    protected override void OnHidden()
    {
        _film = null;

        // The next film does not begin with the last picture of this one.
        _rawImageScreen.Texture = null;
        CancelCalls();
        StopWaiting();
        EscapeManager.RemoveBackView(this);
        SoundManager.ResumeSounds();
    }

    private async Task Play(Task<string> film)
    {
        _film = film;
        try
        {
            string path = await film;
            if (_film != film || IsGone) return;
            _videoPlayer.Url = path;
            _videoPlayer.Volume = GameService.Instance.SoundManager.BgmVolume * 2;
            _videoPlayer.Play();
        }
        catch (Exception fault)
        {
            Log.Warning($"The film cannot be fetched: {fault.Message}");
            if (_film == film && !IsGone) OnClickSkip();
        }
    }

    private void OnPrepared()
    {
        StopWaiting();
        if (_skipAfter is { } seconds) CallLater(seconds, ActiveSkipButton);

        // A host's film is made for one language and says the name itself.
        if (_videoPlayer.Url != VideoManager.OwnPrologue) return;
        _imgLogo.Sprite = Sprites.Find(Languages.Of(GameService.Instance.GetLocalizeType()).Logo);
        _logo.GameObject.SetActive(true);
    }

    private void ActiveSkipButton() => _btnSkip.GameObject.SetActive(true);

    private void OnEnded()
    {
        Report(3, PlatformService.TS_EventProcessType.end);
        Finish();
    }

    /// <summary>A film that cannot be shown holds nobody up.</summary>
    private void OnFailed(string problem) => OnClickSkip();

    private void OnClickSkip()
    {
        Report(2, null);
        Finish();
    }

    private void Finish()
    {
        var done = _doneAction;
        StopVideo();
        done?.Invoke();
    }

    private void StopWaiting()
    {
        if (_isWaiting) GameService.Instance.LoadingNotifyManager.Hide();
        _isWaiting = false;
    }

    private void Report(int milestone, PlatformService.TS_EventProcessType? process)
    {
        if (_playStep != VideoManager.PlayStep.Intro) return;
        var platform = GameService.Instance.PlatformService;
        platform.AppEventPrologueMovie(milestone);
        if (process is { } step) platform.SendAppsFlyerEvent(PlatformService.TS2_EventType.ts2_intro, step);
    }
}
