using System.Collections;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Custom;
using QvMetaTable.Tables;

namespace Game.Battle.Hud;

/// <summary>The card with which a floor of the tower tells its condition.</summary>
public sealed class UIChallengeTowerCardEffect : ContentViewBase
{
    private const float ShownSeconds = 2;
    private const float RepeatedSeconds = 1;
    private const float BurnSeconds = 1.5f;
    private const float FadeSeconds = 0.5f;

    [Bind] private Button _btnClickCloseCard;
    [Bind] private CanvasGroup _group;
    [Bind] private ClipPlayer _clip;
    [Bind] private Image _imgCard;
    [Bind] private GameObject _fire;
    [Bind] private Text _cardNameText;
    [Bind] private Text _cardDescText;

    private bool _isClosed;

    /// <summary>Ends when the card is gone.</summary>
    public IEnumerator Show(StageEffectData row)
    {
        var skill = MetaTableManager.PassiveSkillCustomRepository.Get(row.PassiveSkillId);
        _imgCard.Sprite = ResourceManager.LoadResource<Sprite>(row.EffectTextures ?? "", ResourceManager.Bundle.fx);
        _cardNameText.Value = LocalText.GetString(skill.Data.StrName);
        _cardDescText.Value = FunctionDescFormat.GetPassiveString(skill.Data.StrDesc, skill.Functions, MetaTableManager.StringCustomRepository);
        _clip.Play("show");

        // Who fights on alone does not read it again.
        bool isRepeated = Shell.GameService.Instance.RepeatBattleService.IsRepeatRunning;
        for (float seconds = 0; !_isClosed && seconds < (isRepeated ? RepeatedSeconds : ShownSeconds); seconds += QvEngine.Time.Delta) yield return null;
        _btnClickCloseCard.Interactable = false;
        if (isRepeated) yield break;
        _fire.SetActive(true);
        _clip.Play("burn");
        yield return _group.FadeTo(0, FadeSeconds).SetDelay(BurnSeconds - FadeSeconds);
    }

    [Bind]
    private void OnButton_CloseCard() => _isClosed = true;
}
