using System.Globalization;
using Game.Services.Texts;
using QvApiModels.Auth;
using QvApiModels.Store;
using static Game.Platform.Bridge.Constants;

namespace Game.Platform.StandIn;

/// <content>The store. It asks before it sells, takes no money, signs what it has sold, and remembers it until the game has delivered.</content>
internal sealed partial class ZLFacade
{
    private const int BuyKey = 2;

    private bool Purchase(string productId, string userPayload)
    {
        if (StoreCatalogue.Find(productId) is not { } product)
        {
            FailPurchase(ResponseCode.MARKET_FAIL, nameof(ErrorCode.API_ERR_PAY_GOOGLE_ITEM_UNAVAILABLE));
            return false;
        }

        PlatformSheet.Open("Platform/Buy", sheet =>
        {
            sheet.Say("Platform_Buy_Title", "Platform_Buy_Text", product.Name);
            sheet.Offer(LocalText.GetSystemString("Sys_Msg_Common_Cancel"), product.PriceText);
        }, choice =>
        {
            if (choice == BuyKey) Sell(productId, userPayload);
            else FailPurchase(ResponseCode.USER_CANCEL, nameof(ErrorCode.API_ERR_PAY_USER_CANCEL));
        });
        return true;
    }

    private void Sell(string productId, string userPayload)
    {
        var payment = new Payment { PayId = Guid.NewGuid().ToString("N"), ProductId = productId, MemberId = Seat.SignedIn, PaidAt = Now, UserPayload = userPayload };
        string? payer = Device.Find(Seat.SignedIn) is { } member ? MemberKey.PayerOf(MemberKey.Of(TokenOf(member))) : null;
        payment.Receipt = StoreSeal.Sign(new StoreReceipt(payment.PayId, productId, payment.PaidAt, payer)) ?? "";
        Device.Payments.Add(payment);
        if (payment.Receipt == "" || !_device.Save())
        {
            Device.Payments.Remove(payment);
            FailPurchase(ResponseCode.MARKET_FAIL, nameof(ErrorCode.API_ERR_PAY_GOOGLE_ERROR));
            return;
        }

        Answer(MainOwner, Callbacks.ON_PURCHASE, Success(Describe(payment)));
    }

    /// <param name="code">By its name: two have the same number.</param>
    private static void FailPurchase(ResponseCode response, string code) =>
        Answer(MainOwner, Callbacks.ON_PURCHASE_FAIL, Failure(response, ((int)Enum.Parse<ErrorCode>(code)).ToString(CultureInfo.InvariantCulture), code));

    /// <summary>The game has delivered: the purchase is known by its receipt or, where the store's token counts, by that.</summary>
    private object? Finish(string receipt)
    {
        if (Device.Payments.RemoveAll(payment => payment.Receipt == receipt) > 0) _device.Save();
        return Answer(MainOwner, Callbacks.ON_FINISH_PURCHASE, Success(null));
    }

    private object? ListUnfinished(string id) => Answer(id, Callbacks.ON_RETRY_PURCHASE, Success(Device.Payments.ConvertAll(Describe)));

    private Dictionary<string, object?> Describe(Payment payment) => new()
    {
        ["pay_id"] = payment.PayId,
        ["store_product_id"] = payment.ProductId,
        ["transaction_id"] = payment.Receipt,
        ["purchased_time"] = payment.PaidAt,
        ["user_payload"] = payment.UserPayload,
        ["store_product_type"] = "inapp",
        ["google_purchase_token"] = payment.Receipt,
        ["is_token_finish"] = false,
        ["wrong_member"] = payment.MemberId == Seat.SignedIn ? "" : payment.MemberId.ToString(CultureInfo.InvariantCulture),
    };

    private static object? TellPrices(string owner, string method, string[] productIds)
    {
        var prices = new Dictionary<string, string>();
        Product? any = null;
        foreach (string id in productIds)
        {
            if (StoreCatalogue.Find(id) is not { } product) continue;
            prices[id] = product.Price.ToString(CultureInfo.InvariantCulture);
            any = product;
        }

        return Answer(owner, method, Success(new Dictionary<string, object?>
        {
            ["price_currency_symbol"] = any?.Symbol ?? "",
            ["price_currency_code"] = any?.Currency ?? "",
            ["store_nation"] = NativeUtil.Nation,
            ["price"] = prices,
            ["price_old"] = new Dictionary<string, string>(),
        }));
    }
}
