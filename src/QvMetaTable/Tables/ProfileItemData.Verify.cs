using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a decoration.</content>
public abstract partial class ProfileItemData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.ItemRepository.Get(ItemId) != null, $"ItemData 가 존재하지 않습니다. ItemId:{ItemId}");
        return findings.Result;
    }
}
