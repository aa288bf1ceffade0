using System.Numerics;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Heroes;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;

namespace Game.Features.Heroes;

/// <summary>The hero, who acts and speaks when tapped, and the lights of growth.</summary>
public sealed class HeroDetailFigureInfo : ContentViewBase
{
    private const string Idle = "idle";
    private const string Attack = "attack";
    private const float SpeechDefaultSize = 0.5f;
    private const float SpeechSeconds = 2;
    private const float FadeSeconds = 0.3f;

    [Bind] private SkeletonGraphic _figure;
    [Bind] private Button _btnFigure;
    [Bind] private GameObject _goLevelUpFx;
    [Bind] private GameObject _goSkillUpFx;
    [Bind] private CanvasGroup _canvasGroupSpeech;
    [Bind] private Text _txtSpeech;

    private Tween? _speech;
    private int _curSpeechIndex = -1;

    public void ClickEvent(Action action) => _btnFigure.SetClick(action);

    public void SetFigureUnit(HeroListItem.HeroListItemData hero)
    {
        if (GameUtils.SetUnitSpine(_figure, hero.UnitData!.Id, ResourceType.Illust, hero.CostumeData?.Id ?? 0, hero.IsAwaken, UnitSpineViewType.None) == null)
            GameUtils.SetSomebodysSpine(_figure, UnitSpineViewType.None);
    }

    public void ShowLevelUpFx()
    {
        SoundManager.PlayUISound(SoundManager.Efx.HeroLevelUp);
        Restart(_goLevelUpFx);
    }

    public void ShowSkillUpFx()
    {
        SoundManager.PlayUISound(SoundManager.Efx.HeroSkillUp);
        Restart(_goSkillUpFx);
    }

    /// <summary>The hero shows what they can, and stands again.</summary>
    public void Cheer() => _figure.PlayOnce(Attack, Idle);

    public void ShowAction(string? scriptId)
    {
        Cheer();
        // Whoever taps again hears the next line, as soon as the bubble of the last one is there.
        bool isGrowing = _canvasGroupSpeech.GameObject.ActiveSelf && _canvasGroupSpeech.Transform.Scale.X < SpeechDefaultSize;
        if (!isGrowing) ShowSpeech(scriptId);
    }

    /// <summary>The hero falls silent and stands still.</summary>
    public void StopAction()
    {
        _curSpeechIndex = -1;
        _speech?.Kill();
        _canvasGroupSpeech.GameObject.SetActive(false);
        _figure.Play(Idle);
    }

    protected override void OnHidden()
    {
        _speech?.Kill();
        _canvasGroupSpeech.GameObject.SetActive(false);
        _goLevelUpFx.SetActive(false);
        _goSkillUpFx.SetActive(false);
    }

    private static void Restart(GameObject effect)
    {
        effect.SetActive(false);
        effect.SetActive(true);
    }

    private void ShowSpeech(string? scriptId)
    {
        string line = MetaTableManager.UnitScriptGroupRepository.GetRandomUnitInfoPageScript(scriptId ?? "", ref _curSpeechIndex, Random.Shared);
        if (line.Length == 0) return;
        _speech?.Kill();
        _txtSpeech.Value = LocalText.GetScriptString(line);
        _canvasGroupSpeech.GameObject.SetActive(true);
        _canvasGroupSpeech.Alpha = 1;
        _canvasGroupSpeech.Transform.Scale = Vector2.Zero;
        _speech = new Sequence()
            .Append(_canvasGroupSpeech.Transform.ScaleTo(SpeechDefaultSize, FadeSeconds).SetEase(Ease.OutBack))
            .AppendInterval(LocalText.SecondsToRead(_txtSpeech.Value, SpeechSeconds))
            .Append(_canvasGroupSpeech.FadeTo(0, FadeSeconds));
    }
}
