/*
 * Plays the film of a departing or returning balloon over the page. PlayAsync shows the object,
 * seats the crew and then looks at each frame whether the film has ended, was skipped or the view
 * is gone. Skip only sets a flag and stops the fanfare; the waiting loop does the hiding.
 */
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Ui;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Features.Expeditions;

/// <summary>A balloon leaves the harbour or comes home, with its party in the basket. It lies over the whole page, and a tap ends it.</summary>
public sealed class ExpeditionFlight : ContentViewBase
{
    private const float InSeconds = 0.4f;
    private const float OutSeconds = 0.2f;

    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private ClipPlayer _film;
    [Bind] private Image _imgBalloon;
    [Bind] private SkeletonGraphic[] _crew = [];

    private SoundManager.Efx _fanfare;
    private bool _isSkipped;

    public bool IsPlaying => GameObject.ActiveInHierarchy;

    public async Task PlayAsync(bool isDeparture, ExpeditionGrade grade, IReadOnlyList<int> heroes)
    {
        _isSkipped = false;
        _fanfare = isDeparture ? SoundManager.Efx.ExpeditionStart : SoundManager.Efx.ExpeditionComplete;
        SoundManager.PlayUISound(_fanfare);
        _imgBalloon.Sprite = AtlasService.GetExpedition("expedition_balloon_" + grade.LowerName());
        GameObject.SetActive(true);
        // Seats without a hero get 0, which hides the figure. With two heroes and four seats, the
        // last two stay empty; heroes beyond the seats aren't shown.
        for (int i = 0; i < _crew.Length; i++) Board(_crew[i], i < heroes.Count ? heroes[i] : 0);
        _canvasGroup.Alpha = 0;
        _ = _canvasGroup.FadeTo(1, InSeconds);
        _ = _film.Play(isDeparture ? "departure" : "arrival");
        while (!IsGone && !_isSkipped && _film.IsPlaying()) await Wait.Frames(1);
        if (IsGone) return;
        // Only a film that ran to its end fades out; after a skip the object is hidden at once.
        if (!_isSkipped && IsPlaying) await _canvasGroup.FadeTo(0, OutSeconds);
        if (!IsGone) GameObject.SetActive(false);
    }

    [Bind]
    public void Skip()
    {
        _isSkipped = true;
        SoundManager.Stop_EfxLoop(_fanfare);
    }

    private static void Board(SkeletonGraphic figure, int hero)
    {
        figure.GameObject.SetActive(hero > 0);
        if (hero == 0) return;
        GameUtils.SetUnitSpine(figure, hero, ResourceType.SD);
        _ = figure.Play("win");
    }
}
