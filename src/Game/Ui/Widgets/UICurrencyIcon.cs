/*
 * Shows the icon of a currency, an item or a named picture, and explains it in a tooltip when
 * tapped. Every SetIcon overload ends in Show, which sets the sprite and stores the translated
 * name, description and pivot. The tap handler reads only these stored values, so a later SetIcon
 * also changes what the next tap says.
 */
using System.Numerics;
using Game.Services.Texts;
using Game.Ui.Tooltips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>The icon of money or of a thing. A tap says what it is for.</summary>
public sealed class UICurrencyIcon : ContentViewBase
{
    private const float TextWidth = 300;

    [Bind] private Image _img;
    [Bind] private Button _btnIcon;

    private TooltipPivotType _pivotType;
    private string _strName = "";
    private string _strDesc = "";

    public enum CurrencyIconSize
    {
        Small,
        Medium,
        Large,
    }

    public void SetIcon(int currencyId, CurrencyIconSize size, TooltipPivotType pivot) => SetIcon(RewardType.Currency, currencyId, size, pivot);

    public void SetIcon(RewardType type, int id, CurrencyIconSize size, TooltipPivotType pivot)
    {
        // The texts come from an item row, which a currency reaches through its ItemId. Other
        // reward types and unknown currencies give 0.
        int itemId = type switch
        {
            RewardType.Item => id,
            RewardType.Currency => MetaTableManager.CurrencyRepository.Get(id)?.ItemId ?? 0,
            _ => 0,
        };
        var item = MetaTableManager.ItemRepository.Get(itemId);
        // The picture is looked up by the type and id that came in, not by itemId, so it does not
        // depend on the item row being found. Without that row the name and description keys are
        // null.
        Show(item?.StrName, item?.StrDesc, pivot, size switch
        {
            CurrencyIconSize.Small => AtlasService.GetPriceSmallIcon(type, id),
            CurrencyIconSize.Medium => AtlasService.GetPriceMediumIcon(type, id),
            _ => AtlasService.GetPriceLargeIcon(type, id),
        });
    }

    /// <summary>For what is neither money nor an item.</summary>
    public void SetIcon(string iconName, string strName, string strDesc, CurrencyIconSize size, TooltipPivotType pivot) => Show(strName, strDesc, pivot, size switch
    {
        CurrencyIconSize.Small => AtlasService.GetItemSmallIcon(iconName),
        CurrencyIconSize.Medium => AtlasService.GetItemMediumIcon(iconName),
        _ => AtlasService.GetItemLargeIcon(iconName),
    });

    protected override void OnStarted() => _btnIcon.Clicked += OnClick_Icon;

    private void Show(string? strName, string? strDesc, TooltipPivotType pivot, Sprite? sprite)
    {
        (_strName, _strDesc, _pivotType) = (LocalText.GetString(strName), LocalText.GetString(strDesc), pivot);
        _img.Sprite = sprite;
    }

    private void OnClick_Icon()
    {
        TooltipManager.ShowNameTitleBodyTooltip(_strName, "", _strDesc, _pivotType, TextAlign.Center, TextWidth);
        // With the pivot Up the tooltip is placed at the middle of the edge at rect.Y, converted
        // from the icon's own space to world space. Other pivots use the icon's position.
        var rect = Transform.Rect;
        // Below the icon, which stays in sight.
        TooltipManager.SetPosition(_pivotType == TooltipPivotType.Up ? Transform.ToWorld(new Vector2(rect.Center.X, rect.Y)) : Transform.Position);
    }
}
