/*
 * Checks the price of a growth step one cost slot at a time, with the slots sharing one Findings
 * object. The type of a slot decides whether its id is looked up and which amounts are allowed.
 * For a currency or an item, a zero amount passes only at the highest level of the row's grade and
 * way of growing.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a step of hero growth.</content>
public sealed partial class HeroData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        foreach (Consume consume in Consumes)
            VerifyConsume(consume, service, findings);
        return findings.Result;
    }

    private void VerifyConsume(Consume consume, MetaTableService service, Findings findings)
    {
        switch (consume.Type)
        {
            case HeroConsumeType.None:
                findings.Require(consume.Amount == 0, $"타입이 None 이지만, 개수가 있습니다. {consume.Amount}");
                break;
            case HeroConsumeType.Currency:
                // The amount is judged only when the currency exists, so an unknown id gives one
                // finding, not two. If the highest level is 10, an amount of 0 passes at level 10
                // and fails at level 9.
                if (findings.Require(service.CurrencyRepository.Get(consume.Id) != null, $"존재하지 않는 currency 입니다. {consume.Id}"))
                    RequireAmount(consume.Amount > 0 || IsLastStep(service), findings);
                break;
            case HeroConsumeType.Item:
                if (findings.Require(service.ItemRepository.Get(consume.Id) != null, "존재하지 않는 Item 입니다."))
                    RequireAmount(consume.Amount > 0 || IsLastStep(service), findings);
                break;
            case HeroConsumeType.SameHeroSoulStone:
            case HeroConsumeType.SameHeroLegendPiece:
                // The last step gets no exemption here: an amount of 0 fails at whatever level.
                RequireAmount(consume.Amount > 0, findings);
                break;
            default:
                findings.Add($"유효하지 않은 Type 입니다. {consume.Type}");
                break;
        }
    }

    /// <summary>After the last step nothing follows, so it may cost nothing.</summary>
    private bool IsLastStep(MetaTableService service) => Level == service.HeroRepository.MaxLevel(Grade, CostEnum);

    private static void RequireAmount(bool valid, Findings findings) => findings.Require(valid, "유효하지 않은 Amount 입니다.");
}
