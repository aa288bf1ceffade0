using Game.Platform;
using Game.Services.Texts;
using Game.Ui;
using QvApiModels.Common;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Features.Shops.Packages;

/// <summary>The terms that the laws of Korea and Japan want beside a price. Elsewhere there are none.</summary>
public sealed class RefundKeys : ContentViewBase
{
    [Bind] private GameObject _goRefundKr;
    [Bind] private GameObject _goRefundJp;

    public void UpdateView()
    {
        var (isKorean, isJapanese) = (ValidateNationLanguage.IsShowRefund(Region.Country.KR), ValidateNationLanguage.IsShowRefund(Region.Country.JP));
        _goRefundKr.SetActive(isKorean);
        _goRefundJp.SetActive(isJapanese);
        GameObject.SetActive(isKorean || isJapanese);
    }

    [Bind] private void OnClick_RefundRawKr() => PackageshopMainContent.OpenPopup_RefundDetail(RefundRaw.KRRaw);

    [Bind] private void OnClick_RefundRawJp() => PackageshopMainContent.OpenPopup_RefundDetail(RefundRaw.JPRaw);

    [Bind] private void OnClick_RefundNotice() => PackageshopMainContent.OpenPopup_RefundNotice();

    [Bind] private void OnClick_CannotRefundNotice() => PackageshopMainContent.OpenPopup_CannotRefundNotice();

    [Bind] private void OnClick_CancelPurchase() => PackageshopMainContent.OpenPopup_CancelPurchase();

    [Bind] private void OnClick_RefundRawMoneyJp() => PackageshopMainContent.OpenPopup_RefundDetail(RefundRaw.JPRawMoney);
}
