using System.Collections;
using Game.Data;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Features.Advent;

/// <summary>What one can do on the march besides marching. After a win somebody says a word about it.</summary>
public sealed class AdventFieldView : AdventView
{
    private const float SecondsToRead = 3;

    [Bind] private Image _imgTitle;
    [Bind] private GameObject _goClearDialogue;
    [Bind] private GameObject _goArrow;
    [Bind] private SkeletonGraphic _speaker;
    [Bind] private Text _txtSpeaker;
    [Bind] private UISpeech _words;

    public override void Open()
    {
        base.Open();
        Title = LocalText.GetString(DataManager.Advent.CurrentAdventData?.StrMainBossName);
        _ = DataManager.Advent.LoadLogo(_imgTitle);
        _goClearDialogue.SetActive(false);
        StartRoutineTime(closesEarly: true);
    }

    /// <summary>Says a word about the float that was won just now. It is offered once.</summary>
    public void SetActiveClearDialogue()
    {
        var advent = DataManager.Advent;
        if (advent.AttType == AdventDataManager.AttackType.Raid) return;
        int fieldId = advent.CurrentStageId;
        advent.CurrentStageId = 0;
        if (!_content.IsClearField(fieldId) || MetaTableManager.AdventFieldRepository.Get(fieldId) is not { } field) return;
        _goClearDialogue.SetActive(true);
        _txtSpeaker.Value = LocalText.GetString(field.StrClearStageNpcName);
        GameUtils.SetNpcSpine(_speaker, field.ClearStageSpineId);
        AdventDataManager.SetSpinePosition(_speaker, field.ClearStageSpinePositionId);
        _words.SkipSpeech();
        _words.SetPlaySpeech(LocalText.GetScriptString(field.ScriptClearStageDialogue));
        _content.SetTalking(true);
        StartRoutine(Co_ClearDialogueBtnActive());
    }

    /// <summary>The words stay long enough to be read.</summary>
    private IEnumerator Co_ClearDialogueBtnActive()
    {
        _goArrow.SetActive(false);
        yield return Wait.Seconds(SecondsToRead);
        _goArrow.SetActive(true);
    }

    protected override void OnHidden()
    {
        if (_goClearDialogue.ActiveSelf) _content.SetWaitEscape(false);
    }

    [Bind]
    private void OnClick_ClearDialogue()
    {
        if (!_goArrow.ActiveSelf) return;
        _goClearDialogue.SetActive(false);
        _content.SetTalking(false);
    }

    [Bind] private void OnClick_Operation() => _content.OnSelectOperation();

    [Bind] private void OnClick_GiveUp() => _content.OnOperationGiveUp();
}
