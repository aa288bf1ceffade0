using Game.Ui;
using Game.Ui.Rows.Market;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.FleaMarkets;

/// <summary>What customers ask of the player. Nobody asks for anything yet, and the way here is shut.</summary>
public sealed class FleaMarketCommissionBoardView : ContentPart<FleaMarketCollectionContent>
{
    [Bind] private ListView _loopScroll;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _loopScroll.Init<FleaMarketCommissionBoardListItem>(_content.CommissionListItemDatas.Count, (row, index) =>
        {
            row.UpdateView(_content.CommissionListItemDatas[index]);
            row.ClickEvent = commission =>
                FleaMarketCollectionContent.OnCommissionInfo(((FleaMarketCommissionBoardListItem.FleaMarketCommissionBoardListItemData)commission).CommissionData);
        });
        _loopScroll.Refill();
    }
}
