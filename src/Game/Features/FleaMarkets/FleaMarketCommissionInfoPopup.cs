using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.FleaMarkets;

/// <summary>A favour that a customer asks for, and how far the player is with it.</summary>
public sealed class FleaMarketCommissionInfoPopup : FleaMarketCommissionResultPopup
{
    [Bind] private Text _txtCount;
    [Bind] private Button _btnConfirm;

    public override void SetData(FleaMarketCommissionData commission)
    {
        base.SetData(commission);
        _txtCount.Value = "0/10";
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnConfirm.Clicked += Close;
    }
}
