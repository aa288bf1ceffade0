using Game.Services.Sounds;
using Game.Shell;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Features.Tavern;

/// <content>A legend's show: a lantern rises for each result and circles until one taps. Then they come down, one by one.</content>
public sealed partial class TavernGachaPopup
{
    private const float RiseSeconds = 2;
    private const float TouchSeconds = 0.6f;

    private static readonly Color[] Lights = [new(0.81f, 0.75f, 0.88f), new(0.31f, 0.7f, 1), new(0.79f, 0.41f, 1), new(1, 0.78f, 0.18f)];

    [Bind] private GameObject _goLanterns;
    [Bind] private GameObject[] _goSkies = [];
    [Bind] private GameObject _goTouch;
    [Bind] private UICreateChildCircular _ring;
    [Bind] private Image _circling;
    [Bind] private ClipPlayer _lantern;
    [Bind] private Image _imgLantern;
    [Bind] private Graphic[] _lanternLights = [];

    /// <summary>Completes when all have been seen.</summary>
    /// <param name="results">What came.</param>
    /// <param name="legend">Who was called: it happens under the sky of the legend, and the music goes on there.</param>
    public async Task PlayLegendsAsync(IReadOnlyList<TavernReward> results, LegendGachaTypeData legend)
    {
        _music = string.IsNullOrEmpty(legend.Bgm) ? LobbyMusic : legend.Bgm;
        foreach (var sky in _goSkies) LegendLook.SetSky(sky, legend.BgResource);
        _isTapped = _isSkipped = false;
        _goIntro.SetActive(false);
        _goShow.SetActive(false);
        _lantern.GameObject.SetActive(false);
        _cover.GameObject.SetActive(false);
        _ring.Create();
        foreach (var (place, result) in _ring.ChildObjects.Zip(results))
        {
            var lantern = _circling.GameObject.Copy(place);
            lantern.Get<Image>()!.Sprite = LanternOf(result.Grade);
            lantern.SetActive(true);
        }

        _goLanterns.SetActive(true);
        await UntilTapOr(RiseSeconds);
        _goWaitInput.SetActive(true);
        await UntilTapOr(float.MaxValue);
        if (IsOver) return;
        if (!_isSkipped) SoundManager.Play_SoundClip("Sounds/Efx/", "UI_Efx_LegendTouch");
        _goWaitInput.SetActive(false);
        if (!_isSkipped)
        {
            LegendLook.SetTouch(_goTouch, legend.TouchResource);
            await UntilTapOr(TouchSeconds);
            if (IsOver) return;
        }

        _goLanterns.SetActive(false);
        foreach (var result in results)
        {
            if (IsOver) break;
            if (!_isSkipped) await OpenLantern(result.Grade);
            if (IsOver) break;

            // A legend comes in person, even when they only bring pieces or coins.
            if (result.Unit is { } unit) await Enter(result, unit, (int)unit.BirthGrade >= GreatGrade);
            else if (!_isSkipped && results.Count > 1) await ShowThing(result);
        }

        _lantern.GameObject.SetActive(false);
    }

    private static async Task ShowThing(TavernReward result)
    {
        Popup? opened = null;
        await GameService.Instance.PopupManager.OpenPopupAsync(PopupId.TavernGachaStepSingleItem, popup =>
        {
            opened = popup;
            ((TavernGachaStepSingleItem)popup).SetData(result);
        });
        await Popup.UntilClosed(opened);
    }

    private static Sprite? LanternOf(GachaGrade grade) => AtlasService.GetLegendLantern(grade);

    internal static Color LightOf(GachaGrade grade) => Lights[Math.Clamp((int)grade, 0, Lights.Length - 1)];

    private async Task OpenLantern(GachaGrade grade)
    {
        _imgLantern.Sprite = LanternOf(grade);
        foreach (var light in _lanternLights) light.Color = LightOf(grade);
        _lantern.GameObject.SetActive(true);
        if (_lantern.Play("Phase2Start") is { } clip) await UntilTapOr(clip.Length);
        if (!IsOver) _lantern.JumpToEnd();
    }
}
