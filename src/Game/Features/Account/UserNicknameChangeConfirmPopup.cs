using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Account;

/// <summary>A new name and its price.</summary>
public sealed class UserNicknameChangeConfirmPopup : Popup<UserNicknameChangeConfirmContent>
{
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtNewName;
    [Bind] private Image _imgCurrency;
    [Bind] private Text _txtCurrency;
    [Bind] private Button _btnCancel;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _txtTitle.Value = LocalText.GetString("User_Information_Change_Nickname");
        _btnCancel.Text = LocalText.GetSystemString("Sys_Msg_Common_Cancel");
        _txtNewName.Value = _content.NewNickname;
        _imgCurrency.Sprite = AtlasService.GetCurrencySmallIcon(_content.CurrencyId);
        _txtCurrency.Value = UIUtils.ToMonetary(_content.CurrencyValue);
    }

    [Bind] private void OnClick_Cancel() => Close();

    [Bind]
    private void OnClick_Confirm()
    {
        Close();
        _content.OnConfirm();
    }
}
