using QvMetaTable.Base;

namespace QvMetaTable.Tests;

public class MetaTableServiceTest
{
    private readonly MemoryFileProvider _files = new() { OtherFiles = "Id\n1" };

    [Fact]
    public async Task One_load_reads_every_table_once()
    {
        var service = new MetaTableService(_files);

        await Task.WhenAll(service.LoadAsync(1), service.LoadAsync(1));

        IEnumerable<IRepository> tables = typeof(MetaTableService).GetProperties().Select(property => property.GetValue(service)).OfType<IRepository>();
        IRepository[] withoutFile = [service.BlockRepository, service.CoveredBlockRepository];
        Assert.Equal(tables.Except(withoutFile).Select(static table => table.TableFileName).Order(), _files.Requests.Order());
        Assert.Distinct(_files.Requests);
        Assert.Equal("quest_data", service.QuestDataRepository.TableFileName);
        Assert.Single(service.CampaignRepository.GetValues());
        Assert.Empty(service.BlockRepository.GetValues());
    }

    [Fact]
    public async Task A_failed_load_says_why_and_can_be_repeated()
    {
        var service = new MetaTableService(_files);
        _files.Files["campaign_data"] = "Id,Chapter\n1,1111111111111";

        Exception error = await Assert.ThrowsAnyAsync<Exception>(() => service.LoadAsync(1));
        _files.Files["campaign_data"] = "Id,Chapter\n1,1";
        await service.LoadAsync(1);

        Assert.StartsWith("campaign_data.csv row 2, column 2 (Chapter)", error.Message);
        Assert.Equal(1, service.CampaignRepository.Get(1)!.Chapter);
    }
}
