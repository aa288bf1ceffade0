/*
 * Puts a row's content on the screen and takes it off again. ShowPage hands each column to a
 * method of its own, and ClearContents calls several of the same methods with null or 0 to empty
 * them. Films and effects hold the story up through IsMoviePlaying and IsFxRunning, which the tap
 * handler and the closing fade read. A film that ends moves the story on by itself, while a
 * finished effect merely stops blocking.
 */
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Video;
using QvMetaTable.Tables.Client;
using static QvMetaTable.Tables.Client.StorySystemData;

namespace Game.Stories;

/// <content>What stands on a page: the place, who speaks, a picture, a film, an effect, music.</content>
public sealed partial class StoryView
{
    private const string IllustrationFolder = "Story/Illust/", FilmFolder = "Video/Story/", SoundFolder = "Sounds/Story/", EffectFolder = "Fx/fx_story/";

    [Bind] private Image _imgBackground;
    [Bind] private GameObject _illustration;
    [Bind] private Image _imgScript;
    [Bind] private VideoPlayer _videoHandler;
    [Bind] private ClipPlayer _speaker;
    [Bind] private SkeletonGraphic _sgSpeaker;
    [Bind] private SkeletonGraphic _sgMiniDialogue;
    [Bind] private GameObject _fxTemplateParent;
    [Bind] private GameObject _fxTemplateBackgroundParent;

    private StoryFigure _figure = null!;
    private StoryFigure _miniFigure = null!;
    private StoryFxLength? _curFx;

    /// <summary>
    /// The player's object is itself the state: PlayMovie switches it on for a name and off without
    /// one.
    /// </summary>
    private bool IsMoviePlaying => _videoHandler.GameObject.ActiveSelf;

    private bool IsFxRunning => _curFx != null && !_curFx.IsDone;

    protected override void OnCreated()
    {
        _videoHandler.Prepared += OnMoviePrepared;
        _videoHandler.Ended += OnMovieEnded;
        _videoHandler.Failed += _ => OnMovieEnded();
        (_figure, _miniFigure) = (StoryFigure.InStory(_sgSpeaker), StoryFigure.InMiniDialogue(_sgMiniDialogue));
    }

    private void ShowPage(StoryPageData page)
    {
        var row = page.Data;
        var place = string.IsNullOrEmpty(row.StoryBg) ? null : UIUtils.GetBackgroundSprite(row.StoryBg);
        // A page without a place switches the image off, so the last page's background does not
        // linger.
        _imgBackground.Enabled = place is not null;
        if (place is not null) _imgBackground.Sprite = place;

        // Only one of the two figures is touched here; the other keeps what it showed before.
        if (row.SpeechBubbleType == TalkBoxType.MiniDialogue) _miniFigure.Show(row.CharSpineId, row.SpineStartAnimation, row.SpineEmotionAnimation);
        else ShowSpeaker(row.CharSpineId, row.SpineStartAnimation, row.SpineEmotionAnimation);
        ShowIllustration(page);
        PlayMovie(row.StoryVideo);
        ShowKeys(row.SpeedBtn, row.SkipId > 0);
        // An empty name lets the music of an earlier page play on.
        if (!string.IsNullOrEmpty(row.StoryBgm)) SoundManager.Play_BGM(row.StoryBgm, 0);
        SetFxTemplate(row.FxPrefab, row);
        if (!string.IsNullOrEmpty(row.StorySFX)) SoundManager.Play_SoundClipOneInSameTime(SoundFolder, row.StorySFX);
    }

    /// <summary>
    /// The background image and the music stay as they are.
    /// </summary>
    private void ClearContents()
    {
        _illustration.SetActive(false);
        PlayMovie(null);
        ShowSpeaker(0, null, null);
        _miniFigure.Show(0, null, null);
        SetTalkData(null);
        ShowKeys(false, false);
        SetFxTemplate(null, null);
    }

    /// <summary>Somebody new hops in.</summary>
    private void ShowSpeaker(int npcId, string? animation, string? emotion)
    {
        _speaker.GameObject.SetActive(npcId > 0);
        // Show compares with the id it saw last, so a speaker who stays does not hop again. After
        // ClearContents has passed 0, even the same id counts as new.
        if (_figure.Show(npcId, animation, emotion)) _speaker.Play();
    }

    private void ShowIllustration(StoryPageData page)
    {
        // The downloaded picture wins; the bundle is asked only when there is none.
        var picture = page.WebCashedImage;
        if (picture is null && !string.IsNullOrEmpty(page.Data.StoryImage))
            picture = ResourceManager.LoadResource<Sprite>(IllustrationFolder + page.Data.StoryImage, ResourceManager.Bundle.story);
        _illustration.SetActive(picture is not null);
        if (picture is null) return;
        _imgScript.Sprite = picture;
        // With both anchors at one point nothing stretches, and SizeDelta can carry the picture's
        // own size.
        _imgScript.Transform.AnchorMax = _imgScript.Transform.AnchorMin;
        _imgScript.Transform.SizeDelta = picture.Size;
    }

    private void PlayMovie(string? name)
    {
        _videoHandler.Stop();
        _videoHandler.GameObject.SetActive(!string.IsNullOrEmpty(name));
        if (!IsMoviePlaying) return;
        _videoHandler.Url = FilmFolder + name;
        _videoHandler.Play();
    }

    /// <summary>The whole film is seen, whatever its shape.</summary>
    private void OnMoviePrepared()
    {
        if (_videoHandler.Width <= 0 || _videoHandler.Height <= 0) return;
        // The smaller ratio lets both sides fit: a film of 1000 by 500 on a screen of 2000 by 2000
        // gives 2 and 4, so it is shown at 2000 by 1000.
        float scale = MathF.Min(Screen.Width / _videoHandler.Width, Screen.Height / _videoHandler.Height);
        _videoHandler.Transform.Size = new(_videoHandler.Width * scale, _videoHandler.Height * scale);
    }

    /// <summary>Also for a film that cannot be shown: the story goes on without it.</summary>
    private void OnMovieEnded()
    {
        // An end reported after the film was taken down must not turn another page.
        if (!IsMoviePlaying) return;
        PlayMovie(null);
        PlayNextOrFinish();
    }

    /// <summary>Lays a page's effect over it; what an effect wants behind the story is moved there.</summary>
    private void SetFxTemplate(string? path, StorySystemData? row)
    {
        // Forgotten first, so that a missing layout leaves no old effect for the story to wait on.
        _curFx = null;
        _fxTemplateParent.DestroyChildren();
        _fxTemplateBackgroundParent.DestroyChildren();
        if (string.IsNullOrEmpty(path) || ResourceManager.LoadResource<Layout>(EffectFolder + path, ResourceManager.Bundle.fx) is not { } layout) return;
        var effect = layout.Create(_fxTemplateParent);
        _curFx = effect.Get<StoryFxLength>();
        // Without a StoryFxLength nothing could say when the effect is done, so it is removed.
        if (_curFx == null)
        {
            effect.Destroy();
            return;
        }

        var behind = new List<StoryFxBackgroundDepth>();
        effect.GetAllInChildren(behind);
        // Moved parts no longer hang below the effect, which is why both parents are emptied
        // above.
        foreach (var part in behind) part.SetParent(_fxTemplateBackgroundParent);
        if (row is not null && effect.Get<IStoryFxSetData>() is { } filled) filled.SetData(row);
    }
}
