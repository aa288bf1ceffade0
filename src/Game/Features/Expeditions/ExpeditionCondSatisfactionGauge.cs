using System.Globalization;
using QvCore.Logics;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Expeditions;

/// <summary>How many wishes of an errand are met: three knots, each worth more finds.</summary>
public sealed class ExpeditionCondSatisfactionGauge : ExpeditionGaugeBase
{
    [Bind] private Image[] _imgFills = [];
    [Bind] private Text[] _txtAddCounts = [];
    [Bind] private Text[] _txtConditionCounts = [];

    private int _total;

    /// <summary>For another errand.</summary>
    public void SetView(int total)
    {
        _total = total;
        for (int i = 0; i < _txtAddCounts.Length; i++)
        {
            _txtAddCounts[i].Value = $"+{MetaTableManager.ConstantRepository.GetInt(ConstantKeys.Expedition_Satisfied_Bonus_Reward_Step(i + 1))}";
            _txtConditionCounts[i].Value = CountOf(i).ToString(CultureInfo.InvariantCulture);
        }

        Fill(0);
        SetRectRewardBox(-1);
    }

    public void UpdateView(int met)
    {
        SetRectRewardBox(StepOf(met));
        Fill(ValueOf(met));
    }

    public Task UpdateViewMotion(int met, float seconds)
    {
        SetRectRewardBox(StepOf(met));
        return FillAsync(ValueOf(met), seconds);
    }

    /// <summary>1 at the first knot, 2 at the second one, and so on.</summary>
    protected override void Show(float value)
    {
        for (int i = 0; i < _imgFills.Length; i++) _imgFills[i].FillAmount = Math.Clamp(value - 1 - i, 0, 1);
        for (int i = 0; i < DotCount; i++) SetDotObjectActive(i, value >= i + 1 - 0.001f);
    }

    private int CountOf(int step) => Logics.Expedition.GetConditionCountOfStep(step + 1, _total);

    /// <summary>What so many wishes are worth: their number, and the bonus of the last knot.</summary>
    public int ScoreOf(int met) => Logics.Expedition.GetConditionScore(MetaTableManager.ConstantRepository, met, _total);

    /// <summary>The last knot that is reached, or -1.</summary>
    private int StepOf(int met)
    {
        int step = met < 1 ? -1 : DotCount - 1;
        while (step >= 0 && met < CountOf(step)) step--;
        return step;
    }

    private float ValueOf(int met)
    {
        int step = StepOf(met);
        if (step < 0 || step == DotCount - 1) return step + 1;
        return step + 1 + ((met - CountOf(step)) / (float)Math.Max(1, CountOf(step + 1) - CountOf(step)));
    }
}
