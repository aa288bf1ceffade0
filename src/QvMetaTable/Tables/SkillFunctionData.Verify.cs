using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a skill function. The effect and the first status effect are always looked at, the rest up to the first finding.</content>
public sealed partial class SkillFunctionData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(string.IsNullOrEmpty(FxId) || service.FunctionFxRepository.Get(FxId) != null, "FunctionFxData Fx가 존재하지 않습니다.");
        VerifyStatusEffect(SE1ID, service, findings);
        foreach (int id in new[] { SE2ID, SE3ID, SE4ID, SE5ID })
        {
            if (findings.None)
                VerifyStatusEffect(id, service, findings);
        }

        if (findings.None)
        {
            findings.Require(
                string.IsNullOrEmpty(LinkFunctionSet) || service.FunctionSetRepository.Get(LinkFunctionSet) != null,
                $"FunctionSetData {LinkFunctionSet}가 존재하지 않습니다.");
        }

        return findings.Result;
    }

    private static void VerifyStatusEffect(int id, MetaTableService service, Findings findings) =>
        findings.Require(id == 0 || service.StatusEffectRepository.Get(id) != null, $"StatusEffectData {id}가 존재하지 않습니다.");
}
