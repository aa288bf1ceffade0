using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Account;

/// <summary>The two players, of whom one can stay.</summary>
public sealed class AccountConflictPopup : Popup<AccountConflictContent>
{
    [Bind] private Text _txtCurrentAccount;
    [Bind] private Text _txtConflictAccount;
    [Bind] private Button _btnCurrentAccount;
    [Bind] private Button _btnConflictAccount;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _txtCurrentAccount.Value = UIUtils.ToNameWithLevel(DataManager.User.User?.Nickname, DataManager.User.User?.Level ?? 0);
        _txtConflictAccount.Value = UIUtils.ToNameWithLevel(_content.Other?.Nickname, _content.Other?.Level ?? 0);
        _btnCurrentAccount.SetClick(_content.OnSelectCurrentAccount);
        _btnConflictAccount.SetClick(_content.OnSelectConflictAccount);
    }
}
