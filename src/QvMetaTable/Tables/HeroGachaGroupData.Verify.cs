/*
 * Checks that a grade row of a hero draw names a pool for which the repository returns rows, and
 * that its rate is at least 1.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a grade of a draw.</content>
public sealed partial class HeroGachaGroupData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(
            service.HeroGachaRepository.GetHeroGachaDatasByGachaNum(GachaNum) != null, $"HeroGachaData가 존재하지 않습니다. GachaNum:{GachaNum}");
        findings.Require(Rate >= 1, $"Rate값이 비 정상적입니다. {Rate}");
        return findings.Result;
    }
}
