using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of something that a new account receives.</content>
public sealed partial class StartingSettingData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        string place = $"Category {Category} Id {Id}";
        bool exists = Category switch
        {
            StartingSettingType.Hero => service.UnitRepository.Get(Id) != null,
            StartingSettingType.Item => service.ItemRepository.Get(Id) != null,
            StartingSettingType.Currency => service.CurrencyRepository.Get(Id) != null,
            _ => true,
        };
        findings.Require(exists, $"Id이 존재하지 않습니다. {place}");
        if (Category is StartingSettingType.Item or StartingSettingType.Currency)
            findings.Require(Amount >= 1, $"Id Amount가 0이하 입니다. {place}");
        return findings.Result;
    }
}
