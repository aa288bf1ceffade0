using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Expeditions;

/// <summary>The points of a diary on their way to a bigger parcel.</summary>
public sealed class ExpeditionBonusSumGauge : ExpeditionGaugeBase
{
    [Bind] private Image _imgFill;
    [Bind] private Text _txtMaxValue;

    public void SetView(ExpeditionGrade grade)
    {
        _txtMaxValue.Value = MetaTableManager.ConstantRepository.GetString(ConstantKeys.Expedition_RewardGrade(grade));
        Fill(0);
        SetRectRewardBox(-1);
    }

    public void UpdateView(double rate, double applyRate)
    {
        SetRectRewardBox(DotOf(applyRate));
        Fill((float)rate);
    }

    public Task UpdateViewMotion(double rate, double applyRate, float seconds)
    {
        SetRectRewardBox(DotOf(applyRate));
        return FillAsync((float)rate, seconds);
    }

    protected override void Show(float value)
    {
        _imgFill.FillAmount = value;
        for (int i = 0; i < DotCount; i++) SetDotObjectActive(i, value > 0 && DotOf(value) >= i);
    }

    /// <summary>The knots stand at equal distances from the beginning to the end. Without points even the first one is out of reach.</summary>
    private int DotOf(double rate) => rate <= 0 ? -1 : (int)((Math.Min(rate, 1) * (DotCount - 1)) + 1e-4);
}
