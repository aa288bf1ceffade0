/*
 * Fills a popup from one commission: the customer's icon and possible gifts, and the title, text
 * and currencies of the quest. SetData looks up both by the ids in the commission, and a derived
 * popup can extend it.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Market;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.FleaMarkets;

/// <summary>A favour that was done for a customer, and what came of it.</summary>
public class FleaMarketCommissionResultPopup : Popup
{
    [Bind] private FleaMarketCustomerIcon _customerIcon;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtBody;
    [Bind] private EarningCell[] _currencies = [];
    [Bind] private RewardCells _gifts;

    public virtual void SetData(FleaMarketCommissionData commission)
    {
        var customer = MetaTableManager.FleaMarketCustomerRepository.Get(commission.CustomerId);
        var quest = MetaTableManager.QuestRepository.Get(commission.QuestId);
        _customerIcon.UpdateView(customer, false);
        _txtTitle.Value = LocalText.GetString(quest?.StrTitle);
        _txtBody.Value = LocalText.GetString(quest?.StrBody);
        // Without a quest the reward id falls back to 0. The amounts become text first, since that
        // is what the cells take.
        var earnings = MetaTableManager.RewardCustomRepository.GetCurrencies(quest?.RewardId ?? 0);
        EarningCell.Show(_currencies, earnings.ConvertAll(static one => (one.Id, UIUtils.ToMonetary(one.Amount))));
        // A customer that was not found gives an empty list here.
        _gifts.Show(FleaMarketCustomerInfoPopup.GiftsOf(customer));
    }
}
