/*
 * Shows one diary entry: its icon, text, bonus points and reward, in a row whose height follows
 * the text. UpdateScore, RtAni and CanvasGroup are public so that the owner can animate the row
 * and count the points up after Show has set the final state.
 */
using System.Globalization;
using System.Numerics;
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Expeditions;

/// <summary>What happened on the way, who wrote it, and what it brought.</summary>
public sealed class ExpeditionDiaryListItem : ListItem<ExpeditionDiaryListItem.ExpeditionDiaryListItemData>
{
    private const float CONST_MIN = 106;
    private const float CONST_GAP = 40;

    [Bind] private Transform _rtAni;
    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private ExpeditionDiaryIcon _diaryIcon;
    [Bind] private Text _txtDialogue;
    [Bind] private Text _txtBonusScorePlus;
    [Bind] private Text _txtBonusScoreMinus;
    [Bind] private RewardListItem _item;

    public Transform RtAni => _rtAni;

    public CanvasGroup CanvasGroup => _canvasGroup;

    protected override void Show(ExpeditionDiaryListItemData data)
    {
        // Without an entry the row is left just as it was.
        if (data.Data is not { } diary) return;
        _diaryIcon.UpdateView(diary, data.IconMetaId);
        _txtDialogue.Value = LocalText.GetScriptString(diary.ScriptExpeditionDiary);
        // Measured only after the text is set, since the height depends on it.
        float height = _txtDialogue.PreferredHeight;
        // The gap is added only beyond the minimum: a text of 106 gives a row of 106, one of 107
        // gives 147.
        Transform.Size = new Vector2(Transform.Width, height <= CONST_MIN ? CONST_MIN : height + CONST_GAP);
        // Zero counts as plus and reads "+0". A negative number brings its own sign, so -3 goes to
        // the minus text unchanged.
        UpdateScore(diary.BonusPointValue >= 0, diary.BonusPointValue.ToString(CultureInfo.InvariantCulture));
        RewardCells.Show(_item, diary.RewardId > 0 ? UIUtils.GetRewardData(diary.RewardType, diary.RewardId, diary.RewardCount, 0) : null);
    }

    /// <summary>Also while the points are counted up. Before that there is no text, and no sign alone.</summary>
    public void UpdateScore(bool isPlus, string text) =>
        (_txtBonusScorePlus.Value, _txtBonusScoreMinus.Value) = isPlus && text.Length > 0 ? ($"+{text}", "") : ("", text);

    public sealed class ExpeditionDiaryListItemData : ListItemData
    {
        public ExpeditionDiaryData? Data { get; set; }

        public int IconMetaId { get; set; }

        public bool IsPlus { get; set; }
    }
}
