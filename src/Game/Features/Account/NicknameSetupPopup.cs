using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvCore.Logics;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Account;

/// <summary>The field for the player's name. The first one is free and has to be given; a later one has its price on the key.</summary>
public sealed class NicknameSetupPopup : Popup<NicknameSetupContent>
{
    private const float Height = 380, HeightWithPrice = 424;

    [Bind] private Transform _rtBoard;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtInfo;
    [Bind] private InputField _inputNickname;
    [Bind] private GameObject _goFirst;
    [Bind] private Button _btnConfirm;
    [Bind] private GameObject _goChange;
    [Bind] private GameObject _goOwned;
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnChange;
    [Bind] private Image _imgNeedCurrency;
    [Bind] private Text _txtNeedCurrencies;
    [Bind] private Image _imgHasCurrency;
    [Bind] private Text _txtHasCurrency;

    private int _currencyId;
    private int _price;

    /// <summary>How much room a text takes of <see cref="Logics.Names.MaxWidth"/>.</summary>
    public static int GetCharNum(string text) => Logics.Names.WidthOf(text);

    public static int SingleCharNums(char letter) => Logics.Names.WidthOf(letter);

    /// <summary>Gives the letter to write, or '\0' when there is no room for it.</summary>
    public static char OnValidateInput(string text, int charIndex, char addedChar) => Logics.Names.HasRoom(text, addedChar) ? addedChar : '\0';

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        var constants = MetaTableManager.ConstantRepository;
        (_currencyId, _price) = (constants.GetInt("Change_User_Nickname_Cost_Id"), constants.GetInt("Change_User_Nickname_Cost_Value"));
        bool isChange = _content.NicknameType == NicknameType.Change;
        _txtTitle.Value = LocalText.GetString(isChange ? "User_Information_Change_Nickname" : "Story_Input_Nickname");
        _txtInfo.Value = LocalText.GetString("Sys_Msg_NickName_MaxText");
        _btnConfirm.Text = LocalText.GetSystemString("Sys_Msg_Common_Approve");
        _btnCancel.Text = LocalText.GetSystemString("Sys_Msg_Common_Cancel");
        _inputNickname.Filter = OnValidateInput;
        _inputNickname.Value = "";
        _goFirst.SetActive(!isChange);
        _goChange.SetActive(isChange);
        _goOwned.SetActive(isChange);
        _rtBoard.Height = isChange ? HeightWithPrice : Height;
        if (isChange) ShowPrice();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _inputNickname.Submitted += _ => Submit();
    }

    /// <summary>Nobody goes on without a name.</summary>
    public override bool OnClick_Escape() => _content.NicknameType == NicknameType.Change && base.OnClick_Escape();

    /// <summary>The first name can be written at once, also after a tap beside the field. The keys go to the question that follows while it is there.</summary>
    protected override void OnFrame()
    {
        if (_content == null) return;
        if (GameService.Instance.PopupManager.GetTopPopup() != this) _inputNickname.Unfocus();
        else if (_content.NicknameType != NicknameType.Change) _inputNickname.Focus();
    }

    /// <summary>Enter is the key that stands below the field.</summary>
    private void Submit()
    {
        if (_content.NicknameType == NicknameType.Change) OnClick_Change();
        else OnClick_Confirm();
    }

    [Bind] private void OnClick_Confirm() => _content.OnConfirm(_inputNickname.Value);

    [Bind] private void OnClick_Cancel() => Close();

    [Bind]
    private void OnClick_Change()
    {
        if (DataManager.Inventory.HasEnoughCurrency(_currencyId, _price)) _content.OnChangeNickname(_inputNickname.Value, _currencyId, _price);
        else ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency");
    }

    private void ShowPrice()
    {
        _imgNeedCurrency.Sprite = _imgHasCurrency.Sprite = AtlasService.GetCurrencySmallIcon(_currencyId);
        _txtHasCurrency.Value = UIUtils.ToMonetary(DataManager.Inventory.GetCurrencyAmount(_currencyId));
        _txtNeedCurrencies.Value = UIUtils.ToMonetary(_price);
        _btnChange.LooksEnabled = DataManager.Inventory.HasEnoughCurrency(_currencyId, _price);
    }
}
