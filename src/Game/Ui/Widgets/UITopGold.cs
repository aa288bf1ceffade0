using Game.Data;

namespace Game.Ui.Widgets;

/// <summary>The player's gold.</summary>
public sealed class UITopGold : UITopMoney
{
    protected override int CurrencyId => InventoryDataManager.GoldId;

    protected override long Amount => DataManager.Inventory.Gold;

    protected override void Listen(bool isOn)
    {
        DataManager.Inventory.ChangedGoldAmount -= UpdateCount;
        if (isOn) DataManager.Inventory.ChangedGoldAmount += UpdateCount;
    }
}
