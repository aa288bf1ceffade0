using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a text.</content>
public abstract partial class TextData : ILocalizedText, IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.AddUnbalanced(this);
        findings.AddRefErrors(this);
        return findings.Result;
    }
}
