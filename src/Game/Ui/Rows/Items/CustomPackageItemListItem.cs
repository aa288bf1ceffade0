/*
 * Shows one entry of a package and decides what a tap on its reward does. A fixed entry explains
 * itself, while a choosable one passes the tap to OnClick, which reports the whole record to the
 * owner's ClickEvent. The optional detail button explains entries of both kinds, so that a
 * choosable one can be looked at without being chosen.
 */
using Game.Data;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Items;

/// <summary>Something in a package that players put together: it is in there anyway, or they choose it.</summary>
public sealed class CustomPackageItemListItem : ListItem<CustomPackageItemListItem.CustomPackageItemListItemData>
{
    [Bind] private RewardListItem _reward;
    [Bind] private GameObject? _goSelect;
    [Bind] private Button? _btnDetail;

    /// <exception cref="ArgumentOutOfRangeException">The entry is neither fixed nor to be chosen.</exception>
    protected override void Show(CustomPackageItemListItemData data)
    {
        _reward.UpdateView(data.RewardItemData);
        if (_goSelect != null) _goSelect.SetActive(data.IsSelect);
        // Set at each fill and not once at the start, since the same row may show a fixed entry
        // now and a choosable one later. An unknown type throws only after the reward and the
        // selection mark have been updated.
        _reward.ClickEvent = data.CustomPackageProductType switch
        {
            PackageshopDataManager.CustomPackageProductType.Fixed => RewardCells.Explain,
            PackageshopDataManager.CustomPackageProductType.Choosable => _ => OnClick(),
            var other => throw new ArgumentOutOfRangeException(nameof(data), other, null),
        };
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        if (_btnDetail != null) _btnDetail.Clicked += OnClick_Detail;
    }

    private void OnClick_Detail()
    {
        // Reads the record at the time of the tap, so the handler added once at the start fits
        // whatever the row shows by then.
        if (Data is CustomPackageItemListItemData data) RewardCells.Explain(data.RewardItemData);
    }

    public sealed class CustomPackageItemListItemData : ListItemData
    {
        public CustomPackageItemListItemData(
            int index, int productNum, RewardListItem.RewardListItemData reward, PackageshopDataManager.CustomPackageProductType productType) =>
            (Index, ProductNum, RewardItemData, CustomPackageProductType) = (index, productNum, reward, productType);

        public int ProductNum { get; }

        public RewardListItem.RewardListItemData RewardItemData { get; }

        public PackageshopDataManager.CustomPackageProductType CustomPackageProductType { get; }

        /// <summary>
        /// Changing this does not redraw the row; the mark follows at the next UpdateView.
        /// </summary>
        public bool IsSelect { get; set; }
    }
}
