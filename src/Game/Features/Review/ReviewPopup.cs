using Game.Platform;
using Game.Shell;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Review;

/// <summary>Is the game fun? Whoever likes it is led to the store's page, whoever does not to the customer centre.</summary>
public sealed class ReviewPopup : Popup
{
    [Bind] private Transform _trMain;
    [Bind] private Transform _trFun;
    [Bind] private Transform _trNotFun;
    [Bind] private Button _btnFun;
    [Bind] private Button _btnNotFun;
    [Bind] private Button _btnReview;
    [Bind] private Button _btnFeedback;
    [Bind] private Button[] _btnsClose;

    /// <summary>The popup is used again: each time it begins with the question.</summary>
    public override void Open(bool playOpenSound = true)
    {
        ShowOnly(_trMain);
        _btnReview.GameObject.SetActive(GameService.Instance.CDNConfig.StorePage != "");
        _btnFeedback.GameObject.SetActive(PlatformService.HasCustomerCenter);
        base.Open(playOpenSound);
    }

    protected override void OnStarted()
    {
        _btnFun.Clicked += OnClick_Fun;
        _btnNotFun.Clicked += OnClick_NotFun;
        _btnReview.Clicked += OnClick_StoreToReview;
        _btnFeedback.Clicked += OnClick_CustomerCenterToFeedBack;
        foreach (var button in _btnsClose) button.Clicked += Close;
    }

    private void OnClick_Fun() => ShowOnly(_trFun);

    private void OnClick_NotFun() => ShowOnly(_trNotFun);

    private void OnClick_StoreToReview() => QvEngine.Platform.Browser.OpenPage(GameService.Instance.CDNConfig.StorePage);

    private void OnClick_CustomerCenterToFeedBack() => GameService.Instance.PlatformService.OpenCustomerCenterV2();

    private void ShowOnly(Transform panel)
    {
        foreach (var one in new[] { _trMain, _trFun, _trNotFun }) one.GameObject.SetActive(one == panel);
    }
}
