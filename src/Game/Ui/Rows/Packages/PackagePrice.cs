using System.Globalization;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Packages;

/// <summary>What a package costs, on its key. The store tells its prices a little later.</summary>
public sealed class PackagePrice : ContentViewBase
{
    [Bind] private Text _txtPrice;
    [Bind] private Image? _imgCurrency;

    private int _tableId;

    /// <summary>Real money has no coin.</summary>
    public void Show(int tableId)
    {
        _tableId = tableId;
        int currencyId = MetaTableManager.PackageShopRepository.Get(tableId)?.PriceTypeId ?? 0;
        if (_imgCurrency != null)
        {
            _imgCurrency.GameObject.SetActive(currencyId != 0);
            _imgCurrency.Sprite = currencyId == 0 ? null : AtlasService.GetCurrencyMediumIcon(currencyId);
        }

        _ = ShowPrice(tableId);
    }

    /// <summary>What something else costs.</summary>
    public void Show(RewardType type, int id, long amount)
    {
        _tableId = 0;
        if (_imgCurrency != null)
        {
            _imgCurrency.GameObject.SetActive(true);
            _imgCurrency.Sprite = AtlasService.GetPriceMediumIcon(type, id);
        }

        _txtPrice.Value = UIUtils.ToMonetary(amount);
    }

    private async Task ShowPrice(int tableId)
    {
        _txtPrice.Value = "";
        string price = await MetaTableManager.PackageShopCustomRepository.GetPrice(tableId);
        // The row may be gone by now, or show another package.
        if (!IsGone && _tableId == tableId) _txtPrice.Value = long.TryParse(price, CultureInfo.InvariantCulture, out long amount) ? UIUtils.ToMonetary(amount) : price;
    }
}
