/*
 * Tells the result of an expedition in steps: condition score, bonus sum, number of finds, and
 * then the finds one by one. ExpeditionReport runs TellAsync and, on a skip, calls ShowEnd, which
 * must arrive at the same picture as the full telling. The field _landed is shared by the telling,
 * the skip and the filling of rows, and decides which finds are visible. Closing leads on to the
 * reward popup.
 */
using Game.Services.Sounds;
using Game.Ui;
using Game.Ui.Rows.Expeditions;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Features.Expeditions;

/// <summary>Three sums, one after another, and then the finds light up.</summary>
public sealed class ExpeditionResultPopup : ExpeditionReport<ExpeditionResultContent>
{
    private const float CountSeconds = 0.5f;
    private const float LandingSeconds = 0.4f;
    private const float LandingGap = 0.06f;

    [Bind] private CanvasGroup _canvasGroupCondition;
    [Bind] private Text _txtConditionScore;
    [Bind] private ExpeditionCondSatisfactionGauge _conditionGauge;
    [Bind] private CanvasGroup _canvasGroupBonusSum;
    [Bind] private Text _txtBonusSum;
    [Bind] private ExpeditionBonusSumGauge _bonusGauge;
    [Bind] private CanvasGroup _canvasGroupRewardCount;
    [Bind] private Text _txtRewardCount;
    [Bind] private ListView _loopScroll;

    /// <summary>How many finds can be seen.</summary>
    private int _landed;

    private ExpeditionResultContent.ResultData Data => _content.Data;

    /// <summary>
    /// Counts only the expedition's own rewards. Finds from the diary have rows in the list too, so
    /// more rows may light up than this number says.
    /// </summary>
    private int FindCount => Data.Result.ExpeditionRewards?.Count ?? 0;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _conditionGauge.SetView(Data.ExpeditionData?.BonusConditionCount ?? 0);
        _bonusGauge.SetView(Data.ExpeditionData?.ExpeditionGrade ?? default);
        foreach (var text in (ReadOnlySpan<Text>)[_txtConditionScore, _txtBonusSum, _txtRewardCount]) Write(text, 0);
        SetAlpha(0);
        // Must be reset before the list is filled, because FillRow reads it to decide which rows
        // are visible.
        _landed = 0;
        _loopScroll.Init<ExpeditionResultListItem>(Data.ListItemDatas.Count, FillRow);
        _loopScroll.Refill();
    }

    public override void Close()
    {
        base.Close();
        // Comes after the base call, so the telling has ended and this popup has closed before the
        // rewards open.
        _content.OnRewardPopup();
    }

    protected override async Task TellAsync(int round)
    {
        _canvasGroupCondition.Alpha = 1;
        await CountUp(_txtConditionScore, _conditionGauge.ScoreOf(Data.Result.BonusConditionSuccessCnt), CountSeconds);
        // A skip kills the count, and ShowEnd has then already set the final state. Going on here
        // would start the animations over it.
        if (IsOver(round)) return;
        await _conditionGauge.UpdateViewMotion(Data.Result.BonusConditionSuccessCnt, GaugeSeconds);
        if (IsOver(round)) return;
        _canvasGroupBonusSum.Alpha = 1;
        await CountUp(_txtBonusSum, Data.Diary.BonusPointSum, CountSeconds);
        if (IsOver(round)) return;
        await _bonusGauge.UpdateViewMotion(Data.Diary.BonusPointRate, Data.Diary.BonusPointApplyRate, GaugeSeconds);
        if (IsOver(round)) return;
        _canvasGroupRewardCount.Alpha = 1;
        await CountUp(_txtRewardCount, FindCount, CountSeconds, swells: true);
        while (_landed < Data.ListItemDatas.Count && !IsOver(round))
        {
            // The number rises before Land runs with the old value, so a row filled from now on is
            // drawn visible.
            Land(_landed++);
            // A gap of 0.06 seconds against a fade of 0.4 lets six or seven rows light up at the
            // same time.
            await Wait.RealSeconds(LandingGap);
        }
    }

    protected override void ShowEnd()
    {
        SetAlpha(1);
        Write(_txtConditionScore, _conditionGauge.ScoreOf(Data.Result.BonusConditionSuccessCnt));
        _conditionGauge.UpdateView(Data.Result.BonusConditionSuccessCnt);
        Write(_txtBonusSum, Data.Diary.BonusPointSum);
        _bonusGauge.UpdateView(Data.Diary.BonusPointRate, Data.Diary.BonusPointApplyRate);
        Write(_txtRewardCount, FindCount);
        // Ends the landing loop and must precede Refresh, which fills the rows again, now all
        // visible.
        _landed = Data.ListItemDatas.Count;
        _loopScroll.Refresh();
    }

    private void SetAlpha(float alpha) => _canvasGroupCondition.Alpha = _canvasGroupBonusSum.Alpha = _canvasGroupRewardCount.Alpha = alpha;

    private void FillRow(ExpeditionResultListItem row, int index)
    {
        // A reused row may still be fading for another find, which would override the alpha set
        // below.
        Tween.KillAll(row.CanvasGroup);
        row.UpdateView(Data.ListItemDatas[index]);
        row.CanvasGroup.Alpha = index < _landed ? 1 : 0;
        // The effect belongs to the moment of landing, so a row that is merely filled again
        // doesn't show it.
        row.RewardItem.SetActiveGetRewardOnceFx(false);
    }

    private void Land(int index)
    {
        // A find scrolled out of view has no row, so it lands without fade or sound. FillRow shows
        // it in full once it is scrolled in.
        if (_loopScroll.RowAt<ExpeditionResultListItem>(index) is not { } row || row == null) return;
        _ = row.CanvasGroup.FadeTo(1, LandingSeconds).SetEase(Ease.OutQuad);
        row.RewardItem.SetActiveGetRewardOnceFx(true);
        SoundManager.PlayUISoundOneInSameTime(SoundManager.Efx.Reward);
    }
}
