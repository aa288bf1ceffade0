using Game.Data;
using Game.Services.Texts;
using Game.Ui.Popups;

namespace Game.Showings.Interface;

/// <content>Rewards, things, prices and guides.</content>
public static partial class PopupExamples
{
    private static Dictionary<PopupId, Action<PopupManager>> Things() => new()
    {
        [PopupId.CommonCurrency] = static popups => popups.OpenMessageCurrencyPopup_ConfirmCancel(
            "Unexpected Friends", "Let the expedition leave at once?", InventoryDataManager.FreeDiaId, 300),
        [PopupId.CommonCurrency2] = static popups => popups.OpenMessageCurrencyPopup2_ConfirmCancel(
            InventoryDataManager.GoldId, InventoryDataManager.FreeDiaId, 80000, 1500, "Wake Nyx", "Awaken Nyx and learn Moonstep?"),
        [PopupId.CommonGuide] = static popups => popups.OpenGuidePopup(new GuidePopup.GuideData(
            LocalText.GetString("Tower_Desc_Title_Main"),
            [.. Enumerable.Range(1, 3).Select(static i => LocalText.GetString($"Tower_Desc_Title_0{i}"))],
            [.. Enumerable.Range(1, 3).Select(static i => LocalText.GetString($"Tower_Desc_Body_0{i}"))])),
        [PopupId.CommonImageGuide] = static _ => Ui.Widgets.ImageGuideOpenButton.OpenImageGuidePopup("ImageGuideData_Guild_Attendance"),
    };
}
