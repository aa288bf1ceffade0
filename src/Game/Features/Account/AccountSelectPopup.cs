using Game.Services.Texts;
using Game.Settings;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Account;

/// <summary>The player's accounts, each with its region.</summary>
public sealed class AccountSelectPopup : Popup<AccountSelectContent>
{
    [Bind] private Text _txtTitle;
    [Bind] private Button[] _btnAccounts;
    [Bind] private Text[] _txtAccounts;
    [Bind] private Text[] _txtRegions;

    public static string SetRegionName(int region) => region switch
    {
        0 => "No Server",
        1 => "Dev",
        2 => "QA",
        3 => "CA/SG",
        4 => "GLOBAL",
        5 => "JAPAN",
        6 => "KOREA",
        _ => "Default",
    };

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _txtTitle.Value = LocalText.GetSystemString("Sys_Msg_Select_Account");
        for (int i = 0; i < _btnAccounts.Length; i++)
        {
            _btnAccounts[i].GameObject.SetActive(i < _content.Accounts.Count);
            if (i >= _content.Accounts.Count) continue;
            var account = _content.Accounts[i];
            _txtAccounts[i].Value = UIUtils.ToNameWithLevel(account.Nickname, account.Level);
            _txtRegions[i].Value = PlaceOf(account.Region);
            _btnAccounts[i].SetClick(() => _content.OnSelectAccount(account));
        }
    }

    public override bool OnClick_Escape() => false;

    /// <summary>The server on which the game runs has the name that players know from the settings.</summary>
    private static string PlaceOf(int region)
    {
        var places = GameService.Instance.CDNConfig;
        return HomeRegion.Of(places.GetServerName()) == region && places.GetServerDesc() is { Length: > 0 } name ? name : SetRegionName(region);
    }
}
