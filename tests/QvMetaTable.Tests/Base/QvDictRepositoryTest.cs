using QvMetaTable.Base;
using QvMetaTable.Tests.CsvSerializer;

namespace QvMetaTable.Tests.Base;

public class QvDictRepositoryTest
{
    private readonly SampleRepository _repository = new();
    private readonly MemoryFileProvider _files = new();

    [Fact]
    public async Task Rows_are_found_by_their_key_and_keep_the_order_of_the_file()
    {
        await Load("Name,Id\nb,1\na,2\n,3\nb,4\nc,5");

        Assert.Equal([("b", 4), ("a", 2), ("c", 5)], _repository.Select(pair => (pair.Key, pair.Value.Id)));
        Assert.Equal([4, 2, 5], _repository.GetValues().Select(row => row.Id));
        Assert.Equal(4, _repository.Get("b")!.Id);
        Assert.Null(_repository.Get("B"));
        Assert.Null(_repository.Get(null));
        Assert.Equal((true, "sample_data\n"), _repository.Verify(new MetaTableService(_files)));
    }

    [Fact]
    public async Task Only_a_forced_load_reads_the_file_again()
    {
        await Load("Name,Id\na,1\nb,2");
        await Load("Name,Id\nb,3");
        Assert.Equal([1, 2], _repository.GetValues().Select(row => row.Id));

        await _repository.LoadAsync(_files, 1, forcedRefresh: true, CancellationToken.None);
        Assert.Equal([3], _repository.GetValues().Select(row => row.Id));
    }

    [Fact]
    public async Task A_failed_load_keeps_the_old_rows_and_is_tried_again()
    {
        await Assert.ThrowsAsync<FileNotFoundException>(() => _repository.LoadAsync(_files, 1, CancellationToken.None));
        await Load("Name,Id\na,1");
        _files.Files["sample_data"] = "Name,Id\na,2\nb,2222222222";

        await Assert.ThrowsAnyAsync<Exception>(() => _repository.LoadAsync(_files, 1, forcedRefresh: true, CancellationToken.None));

        Assert.Equal(1, _repository.Get("a")!.Id);
    }

    [Fact]
    public async Task A_look_up_allocates_nothing()
    {
        await Load("Name,Id\na,1");
        _ = _repository.Get("a");

        Assert.Equal(0, Allocation.Of(() =>
        {
            for (int i = 0; i < 1000; i++)
                _ = _repository.Get("a");
        }));
    }

    [Fact]
    public void A_column_is_read_by_a_name_put_together_at_run_time()
    {
        var row = new SampleData { Id = 7, Name = "a" };

        Assert.True(RowColumns<SampleData>.TryGet(row, "I" + "d", out int id));
        Assert.True(RowColumns<SampleData>.TryGet(row, "Name", out string? name));
        Assert.False(RowColumns<SampleData>.TryGet(row, "Name", out int _));
        Assert.False(RowColumns<SampleData>.TryGet(row, "Nobody", out int _));
        Assert.Equal((7, "a"), (id, name));
    }

    private Task Load(string csv)
    {
        _files.Files["sample_data"] = csv;
        return _repository.LoadAsync(_files, 1, CancellationToken.None);
    }
}
