using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Tooltips;
using QvEngine.Drawing;
using QvMetaTable.Tables;

namespace Game.Data;

/// <content>What a helper brings, in words.</content>
public sealed partial class HelperDataManager
{
    public static void ShowBonusBlockTooltip(BonusBlockData block, TooltipPivotType pivotType, TextAlign bodyAlign, float bodyMaxWidth) =>
        ShowTooltip(block.StrName, LocalText.GetString(block.StrDesc), pivotType, bodyAlign, bodyMaxWidth);

    /// <summary>A boost goes by the name of its item.</summary>
    public static void ShowBoostItemTooltip(BoostData boost, TooltipPivotType pivotType, TextAlign bodyAlign, float bodyMaxWidth)
    {
        if (Tables.ItemRepository.Get(boost.ItemId) is { } item)
            ShowTooltip(item.StrName, UIUtils.GetPassiveString(item.StrDesc, Tables.BoostCustomRepository.Get(boost.Id)?.Functions ?? []), pivotType, bodyAlign, bodyMaxWidth);
    }

    private static void ShowTooltip(string? nameKey, string body, TooltipPivotType pivotType, TextAlign bodyAlign, float bodyMaxWidth) =>
        GameService.Instance.TooltipManager.ShowNameTitleBodyTooltip(LocalText.GetString(nameKey), "", body, pivotType, bodyAlign, bodyMaxWidth);
}
