using System.Globalization;
using Game.Platform;
using Game.Services.Texts;
using Game.Shell;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows;

/// <summary>A way to sign in: at the start, and in the settings, where it says whether it leads to this player already.</summary>
public sealed class SnsListItem : ListItem<SnsListItem.ItemData>
{
    [Bind] private Button _googlePlayGame;
    [Bind] private Button _facebook;
    [Bind] private Button _guest;

    protected override void Show(ItemData data)
    {
        Show(_googlePlayGame, data, SnsProvider.GooglePlayGame);
        Show(_facebook, data, SnsProvider.Facebook);
        Show(_guest, data, SnsProvider.Guest);
    }

    /// <summary>What the key says.</summary>
    private static string LabelOf(ItemData data)
    {
        if (data is { Category: ItemData.CategoryType.Setting, SnsProvider: SnsProvider.Guest }) return LocalText.GetSystemString("SYS_MSG_LOGOUT");
        string key = data.Category == ItemData.CategoryType.Login ? "First_User_Login"
            : GameService.Instance.PlatformService.IsSnsLogin(data.SnsProvider) ? "SetUp_User_Account_Connected" : "SetUp_User_Account_Not_Connect";
        return string.Format(CultureInfo.InvariantCulture, LocalText.GetSystemString(key), data.SnsProvider.GetName());
    }

    private static void Show(Button block, ItemData data, SnsProvider provider)
    {
        block.GameObject.SetActive(data.SnsProvider == provider);
        if (data.SnsProvider == provider) block.Text = LabelOf(data);
    }

    [Bind] private void OnClick_Provider() => OnClick();

    /// <summary>A provider, and where it is offered.</summary>
    public sealed class ItemData : ListItemData
    {
        public enum CategoryType
        {
            None,
            Login,
            Setting,
        }

        public SnsProvider SnsProvider { get; init; }

        public CategoryType Category { get; init; }
    }
}
