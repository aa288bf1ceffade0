using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a condition for a star.</content>
public sealed partial class TowerConditionsVictoryData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(VictoryConditionValue >= 0, $"{VictoryConditionValue} VictoryConditionValue Invalid");
        StringData? text = service.StringRepository.Get(VictoryConditionsStr);
        if (text != null)
        {
            VerifyText(text, nameof(text.Eng), text.Eng, findings);
            VerifyText(text, nameof(text.Kor), text.Kor, findings);
        }

        findings.AddRefErrors(this, Id);
        return findings.Result;
    }

    /// <summary>The text has one place for the value, or says it in words.</summary>
    private void VerifyText(StringData row, string language, string? text, Findings findings)
    {
        int count = VerifyUtils.GetArgumentCount(text);
        findings.Require(
            count <= 1, $"'{row.Id}' Invalid Arguement Count {count} in '{VictoryConditionsStr}' string_data '{language}', Expected 1");
    }
}
