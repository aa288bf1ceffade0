using System.Globalization;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Member;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Account;

/// <summary>The two players, of whom one can stay.</summary>
public sealed class AccountConflictPopup : Popup
{
    [Bind] private Text _txtCurrentAccount;
    [Bind] private Text _txtConflictAccount;
    [Bind] private Button _btnCurrentAccount;
    [Bind] private Button _btnConflictAccount;
    [Bind] private Button _btnClose;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        var accounts = (AccountConflictContent)content;
        _txtCurrentAccount.Value = NameOf(DataManager.User.User);
        _txtConflictAccount.Value = NameOf(accounts.Other);
        _btnCurrentAccount.SetClick(accounts.OnSelectCurrentAccount);
        _btnConflictAccount.SetClick(accounts.OnSelectConflictAccount);
    }

    protected override void OnStarted() => _btnClose.Clicked += Close;

    private static string NameOf(User? user) => string.Create(CultureInfo.InvariantCulture, $"{user?.Nickname} (Lv.{user?.Level})");
}
