using System.Collections;
using Game.Services.Sounds;
using Game.Shell;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Tables.Client;

namespace Game.Ui.Pages;

/// <summary>A short show between two pages, for those that the tables name. Most pages open at once.</summary>
public sealed class PageTransitionView : Component
{
    private const float HideTime = 0.4f;

    [Bind] private GameObject _goNonDrawingGraphic;
    [Bind] private CanvasGroup _imgLoading;
    [Bind] private GameObject[] _goFxs = [];
    [Bind] private float _showImageMinDuration = 1;

    /// <summary>Ends a show that still runs: the page that opened last decides.</summary>
    public void Show(PageId openPageId)
    {
        StopAllRoutines();
        Hide();
        var tables = GameService.Instance.MetaTableManager;
        if (tables.IsLoaded && tables.LoadingSceneRepository.GetPageValues(openPageId.ToString()) is { } rows && SceneTransition.Draw(rows) is { } row)
            StartRoutine(Play(row));
    }

    public void Hide()
    {
        _goNonDrawingGraphic.SetActive(false);
        _imgLoading.GameObject.SetActive(false);
        foreach (var effect in _goFxs) effect.SetActive(false);
    }

    private IEnumerator Play(LoadingSceneData row)
    {
        SoundManager.PlayUISound(SoundManager.Efx.SceneMove);
        _goNonDrawingGraphic.SetActive(true);
        if (!string.IsNullOrEmpty(row.PrefabResourceName))
        {
            _imgLoading.Alpha = 1;
            _imgLoading.GameObject.SetActive(true);
            yield return Wait.Seconds(_showImageMinDuration);
            yield return _imgLoading.FadeTo(0, HideTime);
        }

        var effect = Array.Find(_goFxs, one => one.Name == row.FxResourceName);
        if (effect != null)
        {
            effect.SetActive(true);
            float length = effect.Get<Particles>() is { } particles ? particles.Duration : 0;
            float locked = effect.Get<UIDelayLockEventPrameter>() is { } early ? MathF.Min(early.DelayTime, length) : length;
            yield return Wait.Seconds(locked);
            _goNonDrawingGraphic.SetActive(false);
            yield return Wait.Seconds(length - locked);
        }

        Hide();
    }
}
