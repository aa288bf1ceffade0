/*
 * Plays the diary back as a timed sequence on top of ExpeditionReport, which starts TellAsync,
 * counts rounds and calls ShowEnd on a skip. The list starts empty and grows by one row per entry,
 * then the sum and the gauge follow. After an await the code asks IsOver, since a skip or a close
 * may have ended the round meanwhile. Closing goes through GoOn, which first opens the result and
 * only then really closes.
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

/// <summary>The party's own diary: line after line slides in, and the points add up below.</summary>
public sealed class ExpeditionDiaryPopup : ExpeditionReport<ExpeditionDiaryContent>
{
    private const float FirstSeconds = 0.3f;
    private const float SlideSeconds = 0.4f;
    private const float ScoreSeconds = 0.2f;
    private const float SumSeconds = 0.3f;
    private const float ScrollSpeed = 900;
    private const float SlideFrom = -20;

    [Bind] private ListView _loopScroll;
    [Bind] private CanvasGroup[] _canvasGroups = [];
    [Bind] private Text _txtScore;
    [Bind] private ExpeditionBonusSumGauge _gauge;

    /// <summary>
    /// Set once the result has been asked for, so further calls of Close don't open it a second
    /// time.
    /// </summary>
    private bool _isWaiting;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _isWaiting = false;
        foreach (var part in _canvasGroups) part.Alpha = 0;
        _gauge.SetView(_content.ExpeditionData?.ExpeditionGrade ?? default);
        Write(_txtScore, 0);
        // Starts with no rows, whatever the diary holds. TellAsync raises the count step by step
        // and ShowEnd sets it at once.
        _loopScroll.Init<ExpeditionDiaryListItem>(0, FillRow);
        _loopScroll.Refill();
    }

    /// <summary>Behind the diary the finds are waiting, and the diary stays until they are there.</summary>
    public override void Close()
    {
        if (!_isWaiting) _ = GoOn();
    }

    protected override async Task TellAsync(int round)
    {
        await Wait.RealSeconds(FirstSeconds);
        for (int i = 0; i < _content.ListItemDatas.Count; i++)
        {
            if (IsOver(round)) return;
            _loopScroll.SetCount(i + 1);
            _loopScroll.StartWith(i, ScrollSpeed);
            // If the list has no row for this index at the moment, nothing slides and the next
            // entry follows without a wait.
            if (_loopScroll.RowAt<ExpeditionDiaryListItem>(i) is { } row && row != null) await SlideIn(row, _content.ListItemDatas[i], round);
        }

        if (IsOver(round)) return;
        // The fades aren't awaited and run alongside the count of the sum.
        foreach (var part in _canvasGroups) _ = part.FadeTo(1, FirstSeconds);
        await CountUp(_txtScore, _content.Diary.BonusPointSum, SumSeconds, swells: true);
        if (!IsOver(round)) await _gauge.UpdateViewMotion(_content.Diary.BonusPointRate, _content.Diary.BonusPointApplyRate, GaugeSeconds);
    }

    protected override void ShowEnd()
    {
        _loopScroll.SetCount(_content.ListItemDatas.Count);
        _loopScroll.RefillFromEnd();
        foreach (var part in _canvasGroups)
        {
            // A fade still running would go on writing its own alpha over the 1 set below.
            Tween.KillAll(part);
            part.Alpha = 1;
        }

        Write(_txtScore, _content.Diary.BonusPointSum);
        _gauge.UpdateView(_content.Diary.BonusPointRate, _content.Diary.BonusPointApplyRate);
    }

    private async Task SlideIn(ExpeditionDiaryListItem row, ExpeditionDiaryListItem.ExpeditionDiaryListItemData entry, int round)
    {
        SoundManager.PlayUISound(SoundManager.Efx.ExpeditionDiaryListUp);
        int points = Math.Abs(entry.Data?.BonusPointValue ?? 0);
        // The score stays blank until the row has arrived, then it counts up.
        row.UpdateScore(entry.IsPlus, "");
        row.CanvasGroup.Alpha = 0;
        row.RtAni.AnchoredPosition = new(SlideFrom, row.RtAni.AnchoredPosition.Y);
        // Fade and slide take the same time, so awaiting the slide covers both.
        _ = row.CanvasGroup.FadeTo(1, SlideSeconds).SetEase(Ease.OutQuad);
        await row.RtAni.MoveXTo(0, SlideSeconds).SetEase(Ease.OutQuad);

        // Skipped or scrolled meanwhile: the row shows another line, with its points.
        if (IsOver(round) || row.GetData() != entry) return;
        // For a value of -15, points is 15 and IsPlus is false, so the text runs from "-0" to
        // "-15". The cast drops the fraction of each step.
        await row.Run(0, points, ScoreSeconds, step => row.UpdateScore(entry.IsPlus, $"{(entry.IsPlus ? "" : "-")}{(int)step}")).SetEase(Ease.OutQuad);
    }

    /// <summary>
    /// Rows are reused for other lines. Tweens left from the former line are stopped and alpha and
    /// x put back, or the new line would appear half faded or out of place.
    /// </summary>
    private void FillRow(ExpeditionDiaryListItem row, int index)
    {
        Tween.KillAll(row);
        Tween.KillAll(row.CanvasGroup);
        Tween.KillAll(row.RtAni);
        row.CanvasGroup.Alpha = 1;
        row.RtAni.AnchoredPosition = new(0, row.RtAni.AnchoredPosition.Y);
        row.UpdateView(_content.ListItemDatas[index]);
    }

    private async Task GoOn()
    {
        _isWaiting = true;
        await _content.OnResult();
        // The popup may have gone while the result was opening. The base call is needed here, as
        // this class's own Close would only lead back to GoOn.
        if (!IsGone) base.Close();
    }
}
