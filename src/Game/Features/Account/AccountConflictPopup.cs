using Game.Ui;
using Game.Ui.Popups;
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
        _txtCurrentAccount.Value = UIUtils.ToNameWithLevel(DataManager.User.User?.Nickname, DataManager.User.User?.Level ?? 0);
        _txtConflictAccount.Value = UIUtils.ToNameWithLevel(accounts.Other?.Nickname, accounts.Other?.Level ?? 0);
        _btnCurrentAccount.SetClick(accounts.OnSelectCurrentAccount);
        _btnConflictAccount.SetClick(accounts.OnSelectConflictAccount);
    }

    protected override void OnStarted() => _btnClose.Clicked += Close;
}
