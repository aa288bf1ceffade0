using QvMetaTable.Base;
using QvMetaTable.Tests.CsvSerializer;

namespace QvMetaTable.Tests.Base;

internal sealed class SampleRepository : QvDictRepository<SampleData, string>
{
    public override string TableFileName => "sample_data";

    protected override string? KeySelector(SampleData row) => row.Name;
}
