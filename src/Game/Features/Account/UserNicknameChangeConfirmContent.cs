using Game.Ui;
using Game.Ui.Popups;

namespace Game.Features.Account;

/// <summary>The last look at a new name before it is paid.</summary>
public sealed class UserNicknameChangeConfirmContent : ContentBase
{
    private Action? _doneConfirm;

    public string NewNickname { get; private set; } = "";

    public int CurrencyId { get; private set; }

    public int CurrencyValue { get; private set; }

    public void SetData(string newNickname, int currencyId, int currencyValue, Action doneConfirm)
    {
        (NewNickname, CurrencyId, CurrencyValue, _doneConfirm) = (newNickname, currencyId, currencyValue, doneConfirm);
        OnStartContent();
    }

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.UserNicknameChangeConfirm, popup => ((UserNicknameChangeConfirmPopup)popup).OnInitialize(this));

    public void OnConfirm() => _doneConfirm?.Invoke();
}
