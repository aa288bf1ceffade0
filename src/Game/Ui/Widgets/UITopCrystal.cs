using Game.Data;

namespace Game.Ui.Widgets;

/// <summary>The player's diamonds.</summary>
public sealed class UITopCrystal : UITopMoney
{
    protected override int CurrencyId => InventoryDataManager.CommonDiaId;

    protected override long Amount => DataManager.Inventory.Dia;

    protected override void Listen(bool isOn)
    {
        DataManager.Inventory.ChangedDiaAmount -= UpdateCount;
        if (isOn) DataManager.Inventory.ChangedDiaAmount += UpdateCount;
    }
}
